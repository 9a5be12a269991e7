/*
 * Connects the member search field to the shared mentions, which the text editor can also add to.
 * Each change replaces the complete list through resetMentions.
 */
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { ValidationWrapper } from 'app/_components/Post/ValidationWrapper';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useGlobalMentionHashtagContext } from './GlobalMentionAndHashtagContext';

export function GlobalMentionAddEditMode() {
  // The search gets the saved post's room if there is one, and otherwise the room in the editing
  // state. With neither, roomId is undefined.
  const { saved, state } = usePostContextState();
  const { mentions, resetMentions } = useGlobalMentionHashtagContext();
  return (
    <ValidationWrapper inputName="mentions">
      <AsyncSearchAutoComplete
        label={useTranslate({ id: 'mention_teammate' })}
        type={SearchType.user}
        roomId={saved?.room?.id ?? state.roomId ?? undefined}
        multiple
        padded
        value={mentions}
        onStateChange={resetMentions}
      />
    </ValidationWrapper>
  );
}
