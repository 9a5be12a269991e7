/*
 * Lists the followed rooms under a heading whose text also labels the list. Each room is rendered
 * by RoomSection, which brings in its folders.
 */
import type { SubscriptionsDetailsFieldsFragment } from '__generated__/operations';
import { LongList } from 'app/_components/LongList';
import {
  StyledContainer,
  StyledHeaderLabel,
} from 'app/_components/Profile/SubscriptionsSettings/styledComponents';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { RoomSection } from './RoomSection';

interface RoomSubscriptionsProps {
  userId: number;
  roomSubscriptions: SubscriptionsDetailsFieldsFragment['rooms'];
}

export function RoomSubscriptions({ userId, roomSubscriptions }: RoomSubscriptionsProps) {
  const label = useTranslate({ id: 'rooms_and_folder_subscriptions' });
  // For user 5 the name is "followed-rooms-5", which also differs from the name of the same user's
  // member list.
  return (
    <StyledContainer>
      <StyledHeaderLabel as="h3">{label}</StyledHeaderLabel>
      <LongList name={`followed-rooms-${userId}`} label={label} items={roomSubscriptions}>
        {(room) => <RoomSection userId={userId} room={room} />}
      </LongList>
    </StyledContainer>
  );
}
