/*
 * Connects the hashtag search field to the shared mention and hashtag context. The field is
 * controlled: each change hands the complete list to resetTags, so tags that the text editor added
 * show up here too.
 */
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { ValidationWrapper } from 'app/_components/Post/ValidationWrapper';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useGlobalMentionHashtagContext } from './GlobalMentionAndHashtagContext';

export function GlobalHashtagAddEditMode() {
  const { tags, resetTags } = useGlobalMentionHashtagContext();
  return (
    <ValidationWrapper inputName="tags">
      <AsyncSearchAutoComplete
        label={useTranslate({ id: 'hashtag_mentions' })}
        type={SearchType.hashtag}
        multiple
        padded
        allowCreateOption
        value={tags}
        onStateChange={resetTags}
      />
    </ValidationWrapper>
  );
}
