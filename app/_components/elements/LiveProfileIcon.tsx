/*
 * Connects a profile icon to the online presence context, by the member's id.
 */
import { useOnlinePresence } from 'app/graphql/hooks/user/OnlinePresenceContext';
import { memo, useEffect } from 'react';
import { ProfileIcon, type ProfileIconProps } from './NewProfileIcon';

interface LiveProfileIconProps extends ProfileIconProps {
  user: ProfileIconProps['user'] & { id: number };
}

/** A member's picture with a live online status. */
function LiveProfileIcon({ user, ...rest }: LiveProfileIconProps) {
  const { register, isOnline } = useOnlinePresence(user.id);
  // Whatever function `register` returns runs as the cleanup, on unmount or before a changed
  // `register` is called.
  useEffect(register, [register]);
  return <ProfileIcon showOnlineStatus user={user} isOnline={isOnline} {...rest} />;
}

export default memo(LiveProfileIcon);
