/*
 * Decides whether there is anything to save by asking one comparison for each part of the post.
 * They all get the same pair of state and saved record, and the first difference ends the search.
 * Only the comparison of the fields also needs the form.
 */
import type { EditorState, SavedPost } from 'app/_components/Post/PostContext/types';
import type { FormDefinition } from 'app/graphql/hooks/forms/getForm';
import { hasAttachmentsChanged, hasPostCoverChanged } from './compareAttachments';
import { hasFormFieldsChanged } from './compareFormFields';
import { hasMentionsOrMentionsChanged } from './compareMentionsAndTags';
import { havePrivatePostRecipientsChanged } from './comparePrivatePostRecipients';
import { hasRoomOrFolderChanged } from './compareRoomAndFolder';
import { hasTitleChanged } from './compareTitle';

/**
 * The saved post is required here, so the comparisons needn't handle a missing one.
 */
export interface Comparison {
  state: EditorState;
  saved: SavedPost;
}

/** Whether the member's edits differ from the saved post. */
export function checkIfPostIsEdited({
  state,
  saved,
  form,
}: {
  state: EditorState;
  saved?: SavedPost | null;
  form?: FormDefinition | null;
}) {
  // A post that was never saved has nothing to differ from.
  if (!saved) return false;
  const both = { state, saved };
  return (
    havePrivatePostRecipientsChanged(both) ||
    hasRoomOrFolderChanged(both) ||
    hasTitleChanged(both) ||
    hasAttachmentsChanged(both) ||
    hasPostCoverChanged(both) ||
    hasMentionsOrMentionsChanged(both) ||
    hasFormFieldsChanged({ ...both, form })
  );
}
