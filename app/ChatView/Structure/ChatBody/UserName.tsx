/*
 * Renders a display name as a button that opens the profile modal for that user's id.
 */
import { useOpenUserProfileModal } from 'app/_components/Modals/hooks';
import type { ChatUser } from 'app/graphql/hooks/chat';

/** A member's name. A click opens their profile. */
export function UserName({ user: { id, displayName } }: { user: Pick<ChatUser, 'displayName' | 'id'> }) {
  // The button's look comes from `messageStyles`, which applies only inside the message list.
  const { openUserProfileModal } = useOpenUserProfileModal();
  return (
    <button type="button" className="sender-name" onClick={() => openUserProfileModal({ userId: id })}>
      {displayName}
    </button>
  );
}
