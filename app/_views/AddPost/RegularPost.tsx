/*
 * Builds the composer of a room post in steps: the room picker comes first, the folder picker
 * appears once a room is set, and the form with its publish button needs both ids. The error
 * boundary surrounds all of it.
 */
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { FolderAutoComplete } from './FolderAutoComplete';
import { PostForm } from './PostForm';
import { PublishButton } from './PublishButton';
import { RoomAutoComplete } from './RoomAutoComplete';
import { StyledTabBody } from './StyledTabBody';

/** A post in a room. The folder determines its fields. */
export function RegularPost() {
  // Both ids come from the shared post state, so clearing the room there also hides the folder
  // picker and the form.
  const { roomId, formId } = usePostContextState().state;
  return (
    <ErrorBoundary>
      <StyledTabBody>
        <RoomAutoComplete />
        {roomId && <FolderAutoComplete label={<Translate id="folder" />} />}
        {roomId && formId && (
          <PostForm formId={formId} roomId={roomId}>
            <PublishButton />
          </PostForm>
        )}
      </StyledTabBody>
    </ErrorBoundary>
  );
}
