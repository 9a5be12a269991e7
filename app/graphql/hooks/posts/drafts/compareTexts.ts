import { rebaseRecipients } from 'app/_components/Post/PostContext/destination';
import {
  copyText,
  dropOutdated,
  isEarlierForm,
  listArrived,
  listShared,
} from 'app/_components/Post/PostContext/sharedTexts';
import type { PostContent, SavedPost } from 'app/_components/Post/PostContext/types';
import { type DraftInput, isOfComment } from './DraftInput';
import type { SavedDraft } from './useDraftServer';

interface Comparison {
  /** What of the changes the draft doesn't have yet. */
  news: DraftInput;
  /** Of the texts that they would take away. */
  names: string[];
  /** Of the texts that an earlier save has left there, whose response was lost. */
  arrived: string[];
}

export function compareTexts(changes: DraftInput, now: SavedDraft, unanswered?: DraftInput): Comparison {
  if (isOfComment(changes)) {
    const { body } = (now as { content: { body: string } }).content;
    const edited = changes.content.body;
    const isNewer = body !== changes.base && body !== edited && !isEarlierForm(body, edited);
    return { news: changes, names: isNewer ? ['body'] : [], arrived: [] };
  }
  const post = now as SavedPost;
  const arrived = listArrived((unanswered?.content ?? {}) as PostContent, post);
  const base = { id: post.id, content: changes.base } as SavedPost;
  const before = arrived.reduce((held, name) => copyText(post, held, name), base);
  const content = dropOutdated(changes.content as PostContent, before, post);
  const rebased = changes.kind === 'privatePost' ? rebaseRecipients(changes, post) : changes;
  return { news: { ...rebased, content }, names: listShared(content, before, post), arrived };
}
