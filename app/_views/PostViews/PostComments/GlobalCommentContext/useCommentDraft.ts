import { useApolloClient } from '@apollo/client/react';
import type { NotifyPolicy } from '__generated__/globalTypes';
import { usePostContextState } from 'app/_components/Post';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import {
  type CommentContent,
  hasCommentContentChanged,
  hasContent,
  NO_CONTENT,
  readContent,
} from 'app/_views/PostViews/PostComments/commentContent';
import { focusComment } from 'app/_views/PostViews/PostComments/commentElement';
import { useCommentContent } from 'app/_views/PostViews/PostComments/useCommentContent';
import { useCommentError } from 'app/_views/PostViews/PostComments/useCommentError';
import { DraftConflictError } from 'app/graphql/hooks/posts/drafts/DraftConflictError';
import type { CommentInput, DraftInput } from 'app/graphql/hooks/posts/drafts/DraftInput';
import {
  findInputConflicts,
  mergeInput,
  resolveInputConflict,
} from 'app/graphql/hooks/posts/drafts/mergeInput';
import { useDiscardDraft } from 'app/graphql/hooks/posts/drafts/useDiscardDraft';
import { useDraft } from 'app/graphql/hooks/posts/drafts/useDraft';
import { usePublishPostComment } from 'app/graphql/hooks/posts/mutations/usePublishPostComment';
import type { PostComment } from 'app/graphql/hooks/posts/query/getPostComments';
import { updateThread } from 'app/graphql/hooks/posts/updateThread';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { useSnackbar } from 'notistack';
import { useEffect, useRef, useState } from 'react';

const doNothing = () => undefined;

/**
 * The new comment or reply that the member is writing on a post. There is only one per post, wherever its composer
 * is, and it is saved as a draft on the server from the first word.
 */
export function useCommentDraft({ postId }: { postId: number }) {
  const client = useApolloClient();
  const { getState: flushEditors } = usePostContextState();
  const { publishPostComment, isUnknown } = usePublishPostComment();
  const discardDraft = useDiscardDraft();
  const showError = useCommentError();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();

  const {
    draft,
    status,
    switchDraft: begin,
  } = useDraft({
    id: null,
    isComment: true,
    // Continues with text that wasn't saved yet when the member last left the post.
    canContinue: (unsaved) => unsaved.kind === 'comment' && unsaved.postId === postId,
    onSaved: (saved, sent) => applyRecord(saved as PostComment, { answered: sent }),
    onCheck: (now, unanswered) => applyRecord(now as PostComment, { unanswered }),
  });
  /** The saved content that the text is based on. */
  const base = useRef<CommentInput['base']>(null);
  /** A newer version of the draft that was written on another device. The member has to choose between the two. */
  const [newer, setNewer] = useState<PostComment['content']>();
  const accept = (saved: CommentInput['base'] = null) => {
    base.current = saved;
    setNewer(undefined);
  };
  const [restored] = useState(() => readUnsaved(draft.queue.getUnsaved()));
  /** The id of the comment that is replied to, or null for a comment on the post itself. */
  const [parentId, setParentId] = useState(restored?.parentId ?? null);
  const [isPublishing, setPublishing] = useState(false);
  const [isDiscarding, setDiscarding] = useState(false);
  /** Changes with each new text, so that its editors remount. */
  const [editorKey, setTextNumber] = useState(0);
  /** Whether the text was written before the page was opened. */
  const [isResumed, setTakenUp] = useState(restored !== undefined);
  /** Whether the member has moved the composer to its current place, and so wants to write there. */
  const [wasMoved, setMoved] = useState(false);
  /** Ids of deleted drafts, which the server may still list for a moment. */
  const [discardedIds] = useState(() => new Set<number>());
  const savedId = useRef<number>(undefined);

  const toInput = (content: CommentContent, parent = parentId, { id } = draft): CommentInput => ({
    kind: 'comment',
    postId,
    // The server removes the parent of a saved draft if it gets 0. A new draft has none.
    parentId: parent ?? (id === null ? null : 0),
    content,
    base: base.current,
  });
  const save = (content: CommentContent, parent = parentId, target = draft) =>
    // Until the member has chosen a version, each save only loads the thread again.
    target.queue.save(toInput(content, parent, target), newer ? 2000 : 0);
  const {
    content,
    readContent: readNewest,
    replaceContent,
    changeText,
    changeFiles,
  } = useCommentContent(
    () => restored?.content ?? NO_CONTENT,
    (changed) => {
      // A newer version must not be deleted with the member's own.
      if (hasContent(changed) || newer) save(changed);
      else void abandonDraft().catch(doNothing);
    },
  );

  // Adds the draft to the cached thread on unmount, so that it is there at once when the member returns.
  const latestDraft = useLatest(draft);
  useEffect(
    () => () => {
      const { id } = latestDraft.current;
      if (id !== null && hasContent(readNewest())) updateThread(client.cache, { id, postId });
    },
    [client, latestDraft, postId, readNewest],
  );

  /** Resolves to false if the draft was published elsewhere, which keeps it. */
  const deleteDraft = async () => {
    const { id } = draft;
    if (id === null) return true;
    discardedIds.add(id);
    return discardDraft({ postId, commentId: id });
  };

  /** Deletes the draft, even if it is only now being saved for the first time. The next input starts a new one. */
  const abandonDraft = async () => {
    begin(null);
    if (draft.id !== null) discardedIds.add(draft.id);
    await draft.queue.drop();
    return deleteDraft();
  };

  const replaceText = (next: CommentContent, parent: number | null, saved?: CommentInput['base']) => {
    accept(saved);
    replaceContent(() => next);
    setParentId(parent);
    setTakenUp(hasContent(next));
    setMoved(false);
    setTextNumber((number) => number + 1);
  };

  /** Merges a newer record of the draft into the text. */
  const applyRecord = (now: PostComment, saves: Parameters<typeof mergeInput>[2]) => {
    // A draft that was discarded on another page continues under a new id.
    if (savedId.current !== undefined && savedId.current !== now.id) discardedIds.add(savedId.current);
    savedId.current = now.id;
    flushEditors();
    const input = toInput(readNewest());
    const merged = mergeInput(input, now, saves);
    const isNewText = merged.content.body !== input.content.body;
    // The member has to see a text before it is published.
    if (isNewText && isPublishing && !saves?.answered) {
      setNewer(now.content);
      throw new DraftConflictError(['body']);
    }
    replaceContent(() => readContent(merged.content));
    if (isNewText) setTextNumber((number) => number + 1);
    base.current = merged.base;
    setNewer(findInputConflicts(merged, now).length > 0 ? now.content : undefined);
  };

  const publish = async (notifyPolicy: NotifyPolicy) => {
    flushEditors();
    if (!hasContent(readNewest())) return;
    setPublishing(true);
    try {
      // Saves first, since a save in flight would look like a change on another device.
      await draft.queue.flush();
      const merge = await draft.checkForChanges(toInput(readNewest()));
      const { body } = merge(toInput(readNewest())).content;
      if (body !== readNewest().body) throw new DraftConflictError(['body']);
      if (draft.id === null) throw new Error('The draft was not saved on the server');
      await publishPostComment({ commentId: draft.id, content: readNewest(), notifyPolicy });
      begin(null);
      replaceText(NO_CONTENT, null);
      focusComment(draft.id);
    } catch (error) {
      if (!(error instanceof DraftConflictError)) showError(error);
    }
    setPublishing(false);
  };

  /** Rejects and keeps the text if the server doesn't delete the draft. */
  const discard = async () => {
    let isDeleted: boolean;
    if (draft.id === null) {
      const ended = abandonDraft();
      replaceText(NO_CONTENT, null);
      isDeleted = await ended;
    } else {
      setDiscarding(true);
      try {
        await draft.queue.pause();
        isDeleted = await deleteDraft();
        begin(null);
        replaceText(NO_CONTENT, null);
      } catch (error) {
        discardedIds.delete(draft.id);
        draft.queue.resume();
        throw error;
      } finally {
        setDiscarding(false);
      }
    }
    if (isDeleted) enqueueSnackbar(translate('draft_discarded'));
  };

  /** Moves the composer below another comment or, with null, to the end of the thread, where the member continues. */
  const moveTo = (parent: number | null, isWanted = true) => {
    setParentId(parent);
    setMoved(isWanted);
    if (hasContent(readNewest()) && parent !== parentId) save(readNewest(), parent);
  };

  /** Continues a draft that the server lists, unless the member has started another text before the list loaded. */
  const continueDraft = (listed: PostComment, listedParent: number | null) => {
    flushEditors();
    if (hasContent(readNewest())) return;
    const target = begin(listed.id);
    const unsaved = readUnsaved(target.queue.getUnsaved());
    const parent = wasMoved ? parentId : listedParent;
    replaceText(unsaved?.content ?? readContent(listed.content), parent, unsaved?.base ?? listed.content);
    setMoved(wasMoved);
    if (parent !== listedParent) save(readNewest(), parent, target);
  };

  const resolveConflict = (choice: { isNewer: boolean }) => {
    if (!newer) return;
    const resolved = readContent(resolveInputConflict(toInput(readNewest()), newer, choice).content);
    if (choice.isNewer) replaceText(resolved, parentId, newer);
    else {
      accept(newer);
      replaceContent(() => resolved);
    }
    save(resolved);
    // The same text may have been rejected until now.
    draft.queue.retry();
  };

  /**
   * Ends a draft that another page has published, or this one if the response was lost. Unpublished changes become a
   * new draft.
   */
  const detachPublishedDraft = (published: PostComment) => {
    const newest = readNewest();
    const next = begin(null);
    if (!hasCommentContentChanged(published.content, newest)) return replaceText(NO_CONTENT, null);
    // The files were published with the old draft.
    const rest = { ...newest, attachments: [] };
    replaceText(rest, parentId);
    save(rest, parentId, next);
  };

  return {
    draftId: draft.id,
    content,
    hasContent: hasContent(content),
    changeText,
    changeFiles,
    parentId,
    isResumed,
    wasMoved,
    editorKey,
    isPublishing,
    isUnknown,
    isDiscarding,
    rejection: status.isRejected && !newer ? status.error : undefined,
    newer,
    resolveConflict,
    isDiscarded: (id: number) => discardedIds.has(id),
    publish,
    discard,
    moveTo,
    continueDraft,
    detachPublishedDraft,
  };
}

function readUnsaved(unsaved: DraftInput | undefined) {
  if (unsaved?.kind !== 'comment') return undefined;
  const { parentId, content, base } = unsaved;
  return { parentId: parentId || null, content: readContent(content), base };
}
