import { rebaseRecipients } from 'app/_components/Post/PostContext/destination';
import {
  copySent,
  dropOutdated,
  isEarlierForm,
  listShared,
  pickArrived,
} from 'app/_components/Post/PostContext/sharedTexts';
import type { PostContent, SavedPost } from 'app/_components/Post/PostContext/types';
import { type DraftInput, isOfComment } from './DraftInput';
import type { SavedDraft } from './useDraftServer';

interface Comparison {
  /** The changes that the draft doesn't have yet. */
  news: DraftInput;
  /** The names of the texts that the changes would overwrite. */
  names: string[];
  /** The texts of an earlier save without a response that have reached the server. */
  arrived: PostContent;
}

export function compareTexts(changes: DraftInput, now: SavedDraft, unanswered?: DraftInput): Comparison {
  if (isOfComment(changes)) {
    const { body } = (now as { content: { body: string } }).content;
    const edited = changes.content.body;
    const isNewer = body !== changes.base && body !== edited && !isEarlierForm(body, edited);
    return { news: changes, names: isNewer ? ['body'] : [], arrived: {} };
  }
  const post = now as SavedPost;
  const arrived = pickArrived((unanswered?.content ?? {}) as PostContent, post);
  const base = { id: post.id, content: changes.base } as SavedPost;
  const before = copySent(post, base, arrived);
  const content = dropOutdated(changes.content as PostContent, before, post);
  const rebased = changes.kind === 'privatePost' ? rebaseRecipients(changes, post) : changes;
  return { news: { ...rebased, content }, names: listShared(content, before, post), arrived };
}
