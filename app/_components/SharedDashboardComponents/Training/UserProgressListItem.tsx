/*
 * Renders one member as a list row with avatar, name, progress bar and a button that starts a
 * private message. The member's data feeds both the row and the message hook, while `progress` and
 * `footer` are handed on unchanged to the components that show them.
 */
import { faEnvelope } from '@fortawesome/free-regular-svg-icons/faEnvelope';
import { ProgressBar } from 'app/_components/elements/NewProgressBar';
import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { Button } from 'app/_components/FormElements';
import { useCreatePrivateMessageToAuthor } from 'app/_views/PostViews/postActionHooks/useCreatePrivateMessageToAuthor';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { ListItem } from 'app/navigation/SplitPane/ListItem';
import { T4 } from 'app/theme/typography';
import type { ComponentProps } from 'react';
import { Footer, type FooterProps } from './Footer';
import { StyledCover, StyledProgress, StyledRow } from './styledComponents';

interface UserProgressListItemProps {
  user: { id: number; displayName?: string | null; avatarSrc?: string | null; alias?: string | null };
  progress: ComponentProps<typeof ProgressBar>;
  footer?: FooterProps;
  /**
   * The footer is left out unless this is true, even if `footer` is given.
   */
  showFooter?: boolean;
}

/** A member with their progress, and a button to message them. */
export function UserProgressListItem({
  user,
  progress,
  footer = {},
  showFooter = false,
}: UserProgressListItemProps) {
  const { id, avatarSrc = null } = user;
  // A null or missing name becomes a string here, since the heading, the message hook and the
  // button's title all use it.
  const displayName = user.displayName ?? '';
  // The hook takes a post and writes to its author, so the member is passed as the author of a
  // minimal one.
  const { createPrivateMessage } = useCreatePrivateMessageToAuthor({
    post: { user: { id, displayName, avatarSrc }, content: { title: '' } },
  });
  const writeTo = useTranslate({ id: 'private_message_to', extraProps: { name: displayName } });
  return (
    <ListItem border>
      <StyledRow>
        <StyledCover>
          <UserAvatar user={user} size={64} />
        </StyledCover>
        <StyledProgress>
          <T4>{displayName}</T4>
          <ProgressBar {...progress} />
        </StyledProgress>
        <Button tertiary width="auto" leftIcon={faEnvelope} title={writeTo} onClick={createPrivateMessage} />
      </StyledRow>
      {showFooter && <Footer {...footer} />}
    </ListItem>
  );
}
