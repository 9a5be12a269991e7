/*
 * Shows a button while at least one prerequisite of the post is open. A click opens a modal that
 * receives the whole list, including the posts that are already completed.
 */
import { faCircleInfo } from '@fortawesome/free-solid-svg-icons/faCircleInfo';
import { Button } from 'app/_components/FormElements';
import { ModalType, useModal } from 'app/_components/Modals';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { readSavedPrerequisites } from './savedPrerequisites';

/** A notice that other posts have to be completed first. Hidden once the reader has completed them. */
export function PrerequisitesViewMode({ savedValue }: Pick<PostFieldProps, 'savedValue'>) {
  const { openModal } = useModal();
  const title = useTranslate({ id: 'prerequisites' });
  const prerequisites = readSavedPrerequisites(savedValue);
  // `every` is also true for an empty list, so a post without prerequisites shows no notice.
  if (prerequisites.every(({ completed }) => completed)) return null;
  return (
    <Button
      tertiary
      withBorder
      padded
      text={<Translate id="prerequisites_not_fulfilled" />}
      rightIcon={faCircleInfo}
      onClick={() => openModal(ModalType.prerequisites, { title }, { prerequisites })}
    />
  );
}
