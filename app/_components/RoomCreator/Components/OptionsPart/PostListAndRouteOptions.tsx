/*
 * Offers two selects, one for the post list and one for the tab. Both the choices and the
 * preselected values derive from the form types in the room's folders. One local function renders
 * the two selects, and a selection is reported as a partial meta object with only the field that
 * changed.
 */
import { Select } from 'app/_components/FormElements';
import {
  getAllPossibleRoomEntryTabAndListForFormTypes,
  getDefaultRoomEntryTabAndListForFormTypes,
} from 'app/_components/RoomCreator/Utils/RoomCreatorHelper';
import type { RoomMeta } from 'app/_components/RoomCreator/Utils/roomRecord';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';

interface PostListAndRouteOptionsProps {
  meta: RoomMeta;
  uniqueFormTypeNames: string[];
  onChange: (changes: RoomMeta) => void;
}

/** The list and tab that the room opens with. The room's folders determine the choices. */
export function PostListAndRouteOptions({
  meta,
  uniqueFormTypeNames,
  onChange,
}: PostListAndRouteOptionsProps) {
  const { translate } = useTranslation();
  // With task as the only type, the lists are room and openTasksMine, and the tabs are details,
  // analytics and tasks.
  const choices = getAllPossibleRoomEntryTabAndListForFormTypes(uniqueFormTypeNames);
  // Used only while meta has no value of its own, since the saved one is tried first.
  const usual = getDefaultRoomEntryTabAndListForFormTypes(uniqueFormTypeNames);

  // A chosen value that isn't among the current ones shows as the first of them, so the default
  // list of 0 appears as room.
  const select = (
    label: string,
    name: string,
    values: readonly (typeof choices)['postListDefaultOptions' | 'roomTabDefaultOptions'][number][],
    chosen: number | string,
    choose: (value: string) => void,
  ) => (
    <Select
      fullWidth
      padded
      label={label}
      name={name}
      options={values.map((value) => ({ value, label: translate(`${value}_select`) }))}
      // A saved value without a matching folder stays until another one is selected.
      value={values.find((value) => value === chosen) ?? values[0]}
      onChange={({ target }) => choose(String(target.value))}
    />
  );
  return (
    <>
      {select(
        'Post List Display',
        'postListDefault',
        choices.postListDefaultOptions,
        meta.postListRoute || usual.postListDefault,
        (postListRoute) => onChange({ postListRoute }),
      )}
      {select(
        'Default Room Tab',
        'roomEntryTab',
        choices.roomTabDefaultOptions,
        meta.roomTab || usual.roomTabDefault,
        (roomTab) => onChange({ roomTab }),
      )}
    </>
  );
}
