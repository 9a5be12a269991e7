/*
 * Loads a member's subscriptions with one query and splits the result into saved searches, rooms
 * and members. A section is rendered only when its list has entries, so no heading appears over an
 * empty list.
 */
import { Error as ErrorBox, Loader } from 'app/_components/elements';
import { SettingsColumn } from 'app/_components/Profile/SettingsColumn';
import { useSubscriptions } from 'app/graphql/hooks/subscriptions/query/useSubscriptions';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { Header } from './Header';
import { MemberSubscriptions } from './MemberSubscriptions/MemberSubscriptions';
import { RoomSubscriptions } from './RoomSubscriptions/RoomSubscriptions';
import { SearchSubscriptions } from './SearchSubscriptions/SearchSubscriptions';

/** All of a member's subscriptions, which can be removed here. */
export function SubscriptionsSettings({ user: { id: userId } }: { user: MemberProfile }) {
  const { data, loading, error } = useSubscriptions({ userId });
  // The loader replaces the whole column, header included, for as long as the query reports
  // loading, even if data is already there.
  if (loading) return <Loader isRelative size={50} />;
  // After a failed query the fallback object leaves all three lists undefined, so just the header
  // and the error box remain. If data arrives together with an error, the data is shown and the
  // error box is not.
  const { savedSearches, rooms, users } = data ?? {};
  return (
    <SettingsColumn>
      <Header />
      {error && !data && <ErrorBox error={error} />}
      {savedSearches?.length ? (
        <SearchSubscriptions userId={userId} searchSubsciptions={savedSearches} />
      ) : null}
      {rooms?.length ? <RoomSubscriptions userId={userId} roomSubscriptions={rooms} /> : null}
      {users?.length ? <MemberSubscriptions userId={userId} memberSubscriptions={users} /> : null}
    </SettingsColumn>
  );
}
