/*
 * Switches between the hashtag picker and a read-only row of chips by the post's mode. In view
 * mode the tags are read from the saved post, not from the picker's context.
 */
import { GlobalHashtagAddEditMode } from 'app/_components/Post/GlobalMentionAndHashtags/GlobalHashtagAddEditMode';
import { StyledChips } from 'app/_components/Post/GlobalMentionAndHashtags/StyledChips';
import { readTags } from 'app/_components/Post/GlobalMentionAndHashtags/savedLists';
import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { T6 } from 'app/theme/typography';
import { Hashtag } from './Hashtag';

/** The post's hashtags, with a picker while the post is edited. */
export function GlobalHashtag() {
  const { mode, saved } = usePostContextState();
  if (mode !== PostContextMode.view) return <GlobalHashtagAddEditMode />;
  const tags = readTags(saved?.content);
  // Without this, a post that has no hashtags would still show the heading.
  if (tags.length === 0) return null;
  return (
    <StyledChips>
      <T6>
        <Translate id="hashtags" />:
      </T6>
      {tags.map((tag) => (
        <Hashtag key={tag} tag={tag} />
      ))}
    </StyledChips>
  );
}
