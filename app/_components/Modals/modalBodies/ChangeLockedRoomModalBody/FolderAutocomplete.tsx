/*
 * Loads a room's folders and reports the selected one to the parent. Two or more are offered in an
 * autocomplete. A single one is reported from an effect, without any input and with nothing left
 * to show.
 */
import { AutoComplete } from 'app/_components/AutoComplete/AutoComplete';
import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useRoom } from 'app/graphql/hooks/rooms';
import type { RoomFolder } from 'app/graphql/hooks/rooms/RoomDetails';
import { getSearchFolderEntity } from 'app/graphql/hooks/search/utils';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useEffect } from 'react';

interface FolderAutocompleteProps {
  roomId: number;
  onStateChange: (folder?: RoomFolder) => void;
}

/** Selects a folder of a room. If there is only one, it is selected automatically. */
export function FolderAutocomplete({ roomId, onStateChange }: FolderAutocompleteProps) {
  const { loading, error, data, refetch } = useRoom({ roomId });
  const { folders = [] } = data;
  const only = folders.length === 1 ? folders[0] : undefined;
  // The effect calls the newest callback through this ref. As a dependency, a callback created on
  // each parent render would report the same folder again and again.
  const latest = useLatest(onStateChange);
  useEffect(() => {
    if (only) latest.current(only);
  }, [only, latest]);

  if (loading) return <Loader size={25} isRelative text={<Translate id="loading_folder" />} />;
  if (error) return <FailedLoad error={error} onRetry={refetch} />;
  // Without folders nothing is reported either, so the parent's folder stays unset.
  if (folders.length < 2) return null;
  return (
    <AutoComplete
      label="Folder"
      options={folders.map(getSearchFolderEntity)}
      onStateChange={([option]) => onStateChange(option?.typeSpecificProps as RoomFolder | undefined)}
    />
  );
}
