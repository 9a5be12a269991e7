import { CombinedGraphQLErrors } from '@apollo/client';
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
import type { DraftInput } from 'app/graphql/hooks/posts/drafts/DraftInput';
import { isListed } from 'app/graphql/hooks/posts/drafts/findDraft';
import { NewerText } from 'app/graphql/hooks/posts/drafts/NewerText';
import { useDraft } from 'app/graphql/hooks/posts/drafts/useDraft';
import { useDeletePostComment } from 'app/graphql/hooks/posts/mutations/useDeletePostComment';
import { usePublishPostComment } from 'app/graphql/hooks/posts/mutations/usePublishPostComment';
import type { PostComment } from 'app/graphql/hooks/posts/query/getPostComments';
import { updateThread } from 'app/graphql/hooks/posts/updateThread';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { useSnackbar } from 'notistack';
import { useEffect, useRef, useState } from 'react';

const doNothing = () => undefined;

/**
 * The comment or answer that the member is writing on a post. There is one, wherever on the page it stands, and from the
 * first word on it is a draft on the server.
 */
export function useCommentDraft({ postId }: { postId: number }) {
  const client = useApolloClient();
  const { getState: flushEditors } = usePostContextState();
  const { publishPostComment, isUnknown } = usePublishPostComment();
  const { deletePostComment } = useDeletePostComment();
  const sayError = useCommentError();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();

  const { draft, status, begin } = useDraft({
    id: null,
    isComment: true,
    // The member has left the post and come back before the server had the text.
    takes: (unsaved) => unsaved.kind === 'comment' && unsaved.postId === postId,
    onSaved: (saved) => accept((saved as PostComment).content),
    onFound: (found, names) => setNewer(names.length > 0 ? (found as PostComment).content : undefined),
  });
  /** The text that the server has of the draft, as far as this page knows. */
  const savedBody = useRef<string>(undefined);
  /** The draft was written on at another device, too, so the member has to choose. */
  const [newer, setNewer] = useState<PostComment['content']>();
  const accept = (saved?: { body: string }) => {
    savedBody.current = saved?.body;
    setNewer(undefined);
  };
  const [leftBehind] = useState(() => readUnsaved(draft.queue.getUnsaved()));
  /** The comment that is answered; null for a comment on the post itself. */
  const [parentId, setParentId] = useState(leftBehind?.parentId ?? null);
  const [isPublishing, setPublishing] = useState(false);
  const [isDiscarding, setDiscarding] = useState(false);
  /** Another one for each text, so that its editors start anew. */
  const [textNumber, setTextNumber] = useState(0);
  /** The text was there when the page was opened. */
  const [isTakenUp, setTakenUp] = useState(leftBehind !== undefined);
  /** The member has put the composer where it is now, and so wants to write there. */
  const [wasMoved, setMoved] = useState(false);
  /** Drafts that the server may still list for a moment. */
  const [givenUp] = useState(() => new Set<number>());

  const toInput = (content: CommentContent, parent = parentId, { id } = draft): DraftInput => ({
    kind: 'comment',
    postId,
    // Only a draft that has stood under a comment has to be told that it doesn't any more.
    parentId: parent ?? (id === null ? null : 0),
    content,
    base: savedBody.current,
  });
  const save = (content: CommentContent, parent = parentId, held = draft) =>
    held.queue.save(toInput(content, parent, held), 0);
  const {
    content,
    readContent: readNewest,
    replaceContent,
    changeText,
    changeFiles,
  } = useCommentContent(
    () => leftBehind?.content ?? NO_CONTENT,
    (changed) => {
      if (hasContent(changed)) save(changed);
      else void giveUp().catch(doNothing);
    },
  );

  // Whoever comes back to the post finds the draft in its thread at once.
  const latestDraft = useLatest(draft);
  useEffect(
    () => () => {
      const { id } = latestDraft.current;
      if (id !== null && hasContent(readNewest())) updateThread(client.cache, { id, postId });
    },
    [client, latestDraft, postId, readNewest],
  );

  const deleteDraft = async () => {
    const { id } = draft;
    if (id === null) return;
    givenUp.add(id);
    try {
      await deletePostComment({ commentId: id });
    } catch (error) {
      // Another tab may have discarded it already, or only the answer was lost.
      if (!CombinedGraphQLErrors.is(error) || (await isListed(client, postId, id))) throw error;
    }
  };

  /** Deletes the draft, also when it only now arrives on the server. The next word begins another. */
  const giveUp = async () => {
    begin(null);
    if (draft.id !== null) givenUp.add(draft.id);
    await draft.queue.drop();
    await deleteDraft();
  };

  const startAnew = (next: CommentContent, parent: number | null, saved?: { body: string }) => {
    accept(saved);
    replaceContent(() => next);
    setParentId(parent);
    setTakenUp(hasContent(next));
    setMoved(false);
    setTextNumber((number) => number + 1);
  };

  const publish = async (notifyPolicy: NotifyPolicy) => {
    flushEditors();
    if (!hasContent(readNewest())) return;
    setPublishing(true);
    try {
      await draft.catchUp(toInput(readNewest()));
      await draft.queue.flush();
      if (draft.id === null) throw new Error('The draft has no place on the server.');
      await publishPostComment({ commentId: draft.id, content: readNewest(), notifyPolicy });
      begin(null);
      startAnew(NO_CONTENT, null);
      focusComment(draft.id);
    } catch (error) {
      if (!(error instanceof NewerText)) sayError(error);
    }
    setPublishing(false);
  };

  /** Rejects when the server keeps the draft; then the text stays, too. */
  const discard = async () => {
    if (draft.id === null) {
      const ended = giveUp();
      startAnew(NO_CONTENT, null);
      await ended;
    } else {
      setDiscarding(true);
      try {
        await draft.queue.hold();
        await deleteDraft();
        begin(null);
        startAnew(NO_CONTENT, null);
      } catch (error) {
        givenUp.delete(draft.id);
        draft.queue.release();
        throw error;
      } finally {
        setDiscarding(false);
      }
    }
    enqueueSnackbar(translate('draft_discarded'));
  };

  /** Puts the composer below another comment, or with null at the end of the thread, for the member to go on there. */
  const moveTo = (parent: number | null, isWanted = true) => {
    setParentId(parent);
    setMoved(isWanted);
    if (hasContent(readNewest()) && parent !== parentId) save(readNewest(), parent);
  };

  /** Goes on with a draft that the server lists, unless the member has begun another text before the list came. */
  const takeUp = (listed: PostComment, listedParent: number | null) => {
    flushEditors();
    if (hasContent(readNewest())) return;
    const held = begin(listed.id);
    const unsaved = readUnsaved(held.queue.getUnsaved());
    const parent = wasMoved ? parentId : listedParent;
    startAnew(unsaved?.content ?? readContent(listed.content), parent, unsaved?.base ?? listed.content);
    setMoved(wasMoved);
    if (parent !== listedParent) save(readNewest(), parent, held);
  };

  const chooseText = ({ isNewer }: { isNewer: boolean }) => {
    if (!newer) return;
    if (isNewer) {
      void draft.queue.drop();
      startAnew(readContent(newer), parentId, newer);
    } else {
      accept(newer);
      save(readNewest());
    }
  };

  /** Another page has published the draft, or the answer to this page's request was lost. What is new here stays. */
  const letGo = (published: PostComment) => {
    const newest = readNewest();
    const next = begin(null);
    if (!hasCommentContentChanged(published.content, newest)) return startAnew(NO_CONTENT, null);
    // Its files went with what was published.
    const rest = { ...newest, attachments: [] };
    startAnew(rest, parentId);
    save(rest, parentId, next);
  };

  return {
    draftId: draft.id,
    content,
    hasContent: hasContent(content),
    changeText,
    changeFiles,
    parentId,
    isTakenUp,
    wasMoved,
    textNumber,
    isPublishing,
    isUnknown,
    isDiscarding,
    refusal: status.isRefused && !newer ? status.error : undefined,
    newer,
    chooseText,
    isGivenUp: (id: number) => givenUp.has(id),
    publish,
    discard,
    moveTo,
    takeUp,
    letGo,
  };
}

function readUnsaved(unsaved: DraftInput | undefined) {
  if (unsaved?.kind !== 'comment') return undefined;
  const { parentId, content, base } = unsaved;
  return {
    parentId: parentId || null,
    content: readContent(content),
    base: typeof base === 'string' ? { body: base } : undefined,
  };
}
