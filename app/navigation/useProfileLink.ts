/*
 * Gives its caller a function that loads the member's own profile on demand and picks a link out
 * of one custom field.
 */
import { useLazyMemberProfile } from 'app/graphql/hooks/user/query/useLazyMemberProfile';
import { useUser } from 'app/graphql/hooks/user/query/useUser';

/** The first URL in a field of the member's own profile, or undefined. */
export function useProfileLink() {
  const { data: user } = useUser();
  const { getMemberProfile } = useLazyMemberProfile();
  return async (fieldName: string) => {
    // The link parser and the profile load side by side, so neither waits for the other.
    const [{ find }, profile] = await Promise.all([
      import('linkifyjs'),
      getMemberProfile({ userId: user?.id ?? 0 }),
    ]);
    const fields = profile?.getMemberProfile.customFormFields as Record<string, { value?: unknown }> | null;
    // A bare domain counts as a URL and gets `https`.
    return find(String(fields?.[fieldName]?.value ?? ''), 'url', { defaultProtocol: 'https' })[0]?.href;
  };
}
