import type { SubscriptionsDetailsFieldsFragment } from '__generated__/operations';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { StyledContainer, StyledHeaderLabel } from '../styledComponents';
import { RoomSection } from './RoomSection';

interface RoomSubscriptionsProps {
  userId: number;
  roomSubscriptions: SubscriptionsDetailsFieldsFragment['rooms'];
}

export function RoomSubscriptions({ userId, roomSubscriptions }: RoomSubscriptionsProps) {
  return (
    <StyledContainer>
      <StyledHeaderLabel as="h3">
        <Translate id="rooms_and_folder_subscriptions" />
      </StyledHeaderLabel>
      {roomSubscriptions.map((room) => (
        <RoomSection key={room.id} userId={userId} room={room} />
      ))}
    </StyledContainer>
  );
}
