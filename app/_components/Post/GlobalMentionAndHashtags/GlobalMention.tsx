/*
 * Shows a post's mentions as chips that open the member's profile, or the picker in modes other
 * than view. The chips come from the saved post, so they don't depend on unsaved picks. The list
 * is keyed by user id, because an alias may be absent.
 */
import { useOpenUserProfileModal } from 'app/_components/Modals/hooks';
import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6, T7 } from 'app/theme/typography';
import { GlobalMentionAddEditMode } from './GlobalMentionAddEditMode';
import { StyledChip, StyledChips } from './StyledChips';
import { readMentions } from './savedLists';

/** The members that the post mentions, with a picker while the post is edited. */
export function GlobalMention() {
  const { mode, saved } = usePostContextState();
  if (mode !== PostContextMode.view) return <GlobalMentionAddEditMode />;
  const mentions = readMentions(saved?.content);
  // Leaves out the heading as well when nobody is mentioned.
  if (mentions.length === 0) return null;
  return (
    <StyledChips>
      <T6>
        <Translate id="mentions" />:
      </T6>
      {mentions.map((mention) => (
        <MentionTag key={mention.user_id} mention={mention} />
      ))}
    </StyledChips>
  );
}

interface MentionTagProps {
  mention: { user_id: number; alias?: string };
}

/**
 * Opens the profile by user id; the alias is just the visible text.
 */
function MentionTag({ mention: { user_id, alias } }: MentionTagProps) {
  const { openUserProfileModal } = useOpenUserProfileModal();
  return (
    <StyledMentionTag type="button" onClick={() => openUserProfileModal({ userId: user_id })}>
      <T7>@ {alias}</T7>
    </StyledMentionTag>
  );
}

const StyledMentionTag = styled(StyledChip)`
  background: ${({ theme }) => theme.color.neutral[50]};
`;
