/*
 * Combines the show and hide hooks into one toggle for one address. The current flag decides which
 * of the two mutations runs.
 */
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { useCallback } from 'react';
import { useSetHideEmailInProfile } from './useSetHideEmailInProfile';
import { useSetShowEmailInProfile } from './useSetShowEmailInProfile';

interface Options {
  userId: number;
  email: NonNullable<MemberProfile['emails']>[number];
}

/** Shows or hides an email address in the profile. Does nothing while the previous change is pending. */
export function useToggleShowEmailInProfile({ userId, email: { address, showInProfile } }: Options) {
  const { setShowEmailInProfile, loading: isShowing } = useSetShowEmailInProfile({ userId });
  const { setHideEmailInProfile, loading: isHiding } = useSetHideEmailInProfile({ userId });
  // Both hooks count, since a pending show must also block a hide, and the other way round.
  const isBusy = isShowing || isHiding;
  const toggleShowEmailInProfile = useCallback(async () => {
    if (isBusy) return undefined;
    // A shown address (true) is hidden and a hidden one (false) is shown.
    return showInProfile ? setHideEmailInProfile(address) : setShowEmailInProfile(address);
  }, [address, isBusy, setHideEmailInProfile, setShowEmailInProfile, showInProfile]);
  return { toggleShowEmailInProfile };
}
