/*
 * Lists the loaded rooms below a search box and hands each match to a RoomSettingRow, which saves
 * its own switch. The filter runs here on every render, so typing needs no request.
 */
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { Error as ErrorBox, Loader } from 'app/_components/elements';
import { Input } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { LongList } from 'app/_components/LongList';
import { RoomsVisibility, useRooms } from 'app/graphql/hooks/rooms/query/useRooms';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useState } from 'react';
import { RoomSettingRow } from './RoomSettingRow';

/** Which of the signed-in member's rooms appear in the home feed. */
export function HomefeedRoomSettings() {
  const { data: rooms, loading, error } = useRooms(RoomsVisibility.publicPrivate);
  // Kept in lower case, as each name is for the comparison, so "MAR" finds "Marketing". Every name
  // includes the empty string, so all rooms show at first.
  const [searched, setSearched] = useState('');
  const loadingText = useTranslate({ id: 'loading_homefeed_room_settings' });
  const label = useTranslate({ id: 'display_posts_in_homefeed_from_rooms' });
  const placeholder = useTranslate({ id: 'find_rooms_in_list' });
  // The loader appears only while there are no rooms. During a later load the input stays mounted,
  // and with it the typed text.
  if (loading && rooms.length === 0) return <Loader isRelative size={40} text={`${loadingText}...`} />;
  if (error) return <ErrorBox error={error} />;
  return (
    <>
      <Input
        padded
        label={label}
        placeholder={placeholder}
        leftAdornment={<Icon icon={faMagnifyingGlass} />}
        onChange={({ target }) => setSearched(target.value.toLowerCase())}
      />
      <LongList
        name="homefeed-rooms"
        label={label}
        items={rooms.filter(({ name }) => name.toLowerCase().includes(searched))}
      >
        {(room) => <RoomSettingRow room={room} />}
      </LongList>
    </>
  );
}
