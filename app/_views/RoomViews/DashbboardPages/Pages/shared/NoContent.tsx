import { faCircleExclamation } from '@fortawesome/free-solid-svg-icons/faCircleExclamation';
import type { PhraseId } from '__generated__/phrases';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { Notice } from './Notice';
import { Section } from './Section';

/** The message of a page that has nothing to show yet. */
export const NoContent = ({ language }: { language: PhraseId }) => (
  <Section>
    <Notice icon={faCircleExclamation}>
      <Translate id={language} />
    </Notice>
  </Section>
);
