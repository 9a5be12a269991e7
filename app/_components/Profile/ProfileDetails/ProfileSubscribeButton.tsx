/*
 * Offers to subscribe to a member or to unsubscribe, depending on the flag in the profile data. It
 * keeps no state of its own, so the button changes when the user prop arrives with a new flag.
 */
import { faRss } from '@fortawesome/free-solid-svg-icons/faRss';
import { Button } from 'app/_components/FormElements';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSubscribeToUser } from 'app/graphql/hooks/user/mutations/useSubscribeToUser';
import { useUnsubscribeFromUser } from 'app/graphql/hooks/user/mutations/useUnsubscribeFromUser';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { useUser } from 'app/graphql/hooks/user/query/useUser';

export function ProfileSubscribeButton({ user }: { user: MemberProfile }) {
  const { data: viewer } = useUser();
  const { subscribeToUser } = useSubscribeToUser({ userId: user.id });
  const { unsubscribeFromUser } = useUnsubscribeFromUser({ userId: user.id });
  // Nobody is offered a subscription to themselves. The return has to stay below the hooks,
  // because React needs the same hooks to run in the same order on every render.
  if (viewer?.id === user.id) return null;
  return user.subscribed ? (
    <Button
      width="auto"
      text={<Translate id="subscribed" />}
      rightIcon={faRss}
      onClick={unsubscribeFromUser}
    />
  ) : (
    <Button
      quaternary
      width="auto"
      text={<Translate id="subscribe" />}
      rightIcon={faRss}
      onClick={subscribeToUser}
    />
  );
}
