/*
 * Decides whether a new post holds more than it was pre-filled with, by pairing values from the
 * editor with the given ones and then looking at the recipients.
 */
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { isEqual } from 'es-toolkit';
import { isBlank } from './isBlank';
import { savedValueOf } from './savedValueOf';
import type { EditorState, PreFilledPost } from './types';

/** Whether a new post contains any input besides its pre-filled content. */
export function hasInput(state: EditorState, preFilledPost?: PreFilledPost) {
  const { title, form = {}, attachments = [], mentions, tags } = state.content;
  const given = preFilledPost?.content;
  // A field's default stands in where the pre-filled post has no value, so an untouched default
  // isn't input.
  const fields = Object.entries(form).map(([name, { value }]) => [
    value,
    savedValueOf(preFilledPost, name) ?? state.defaults?.[name]?.value,
  ]);
  const entries = [
    [title, decodeEntities(given?.title)],
    [attachments, given?.attachments],
    [mentions, given?.mentions],
    [tags, given?.tags],
    ...fields,
  ];
  // Clearing a pre-filled value isn't input: "" against "Tea" is blank and doesn't count.
  const isWritten = entries.some(([value, givenValue]) => !isBlank(value) && !isEqual(value, givenValue));
  // Different recipients count only once the content has a key.
  return isWritten || (Object.keys(state.content).length > 0 && haveRecipientsChanged(state, preFilledPost));
}

function haveRecipientsChanged(
  { recipientUserIds, recipientEmails = [] }: EditorState,
  preFilledPost?: PreFilledPost,
) {
  const given = preFilledPost?.privatePostRecipients ?? [];
  const chosen = recipientUserIds && [...recipientUserIds, ...recipientEmails];
  return (
    chosen !== undefined &&
    !isEqual(
      chosen,
      given.map(({ id }) => id),
    )
  );
}
