import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { useCallback } from 'react';
import { useSetHideEmailInProfile } from './useSetHideEmailInProfile';
import { useSetShowEmailInProfile } from './useSetShowEmailInProfile';

interface Options {
  userId: number;
  email: NonNullable<MemberProfile['emails']>[number];
}

/** Shows an address to colleagues or hides it; does nothing while the last change is under way. */
export function useToggleShowEmailInProfile({ userId, email: { address, showInProfile } }: Options) {
  const { setShowEmailInProfile, loading: isShowing } = useSetShowEmailInProfile({ userId });
  const { setHideEmailInProfile, loading: isHiding } = useSetHideEmailInProfile({ userId });
  const isBusy = isShowing || isHiding;
  const toggleShowEmailInProfile = useCallback(async () => {
    if (isBusy) return undefined;
    return showInProfile ? setHideEmailInProfile(address) : setShowEmailInProfile(address);
  }, [address, isBusy, setHideEmailInProfile, setShowEmailInProfile, showInProfile]);
  return { toggleShowEmailInProfile };
}
