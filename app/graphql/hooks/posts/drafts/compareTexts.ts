import { dropOutdated, isEarlierForm, listShared } from 'app/_components/Post/PostContext/sharedTexts';
import type { PostContent, SavedPost } from 'app/_components/Post/PostContext/types';
import { type DraftInput, isOfComment } from './DraftInput';
import type { SavedDraft } from './useDraftServer';

/** What of some changes is still news to the draft as it is now, and the names of the texts that it would take away. */
export function compareTexts(changes: DraftInput, now: SavedDraft) {
  if (isOfComment(changes)) {
    const { body } = (now as { content: { body: string } }).content;
    const edited = changes.content.body;
    const isNewer = body !== changes.base && body !== edited && !isEarlierForm(body, edited);
    return { content: changes.content, names: isNewer ? ['body'] : [] };
  }
  const post = now as SavedPost;
  const before = { id: post.id, content: changes.base } as SavedPost;
  const content = dropOutdated(changes.content as PostContent, before, post);
  return { content, names: listShared(content, before, post) };
}
