/*
 * Renders a group as a button that removes the member from it when clicked. It keeps no state: the
 * mutation hook is bound to both ids at render, so the click passes no arguments, and the button
 * goes away when the parent's list no longer has the group.
 */
import { faUsers } from '@fortawesome/free-solid-svg-icons/faUsers';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { Button } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useRemoveUserFromGroup } from 'app/graphql/hooks/user/mutations/useRemoveUserFromGroup';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { useTheme } from 'app/theme/useTheme';

interface UserGroupProps {
  /**
   * An element of the profile's group list, with null removed first because the list itself may be
   * null.
   */
  group: NonNullable<MemberProfile['groups']>[number];
  userId: number;
}

/** A group of the member, with a button to leave it. */
export function UserGroup({ group, userId }: UserGroupProps) {
  const { removeUserFromGroup } = useRemoveUserFromGroup({ userId, groupId: group.id });
  const { accentText } = useTheme().color;
  const title = useTranslate({ id: 'remove' });
  return (
    <Button
      quaternary
      padded
      title={title}
      leftIconComponent={<Icon icon={faUsers} color={accentText} />}
      text={group.name}
      rightIcon={faXmark}
      // The hook shows its errors itself.
      onClick={onFirstClick(() => void removeUserFromGroup().catch(() => undefined))}
    />
  );
}
