import { Select } from 'app/_components/FormElements';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import {
  getAllPossibleRoomEntryTabAndListForFormTypes,
  getDefaultRoomEntryTabAndListForFormTypes,
} from '../../Utils/RoomCreatorHelper';
import type { RoomMeta } from '../../Utils/roomRecord';

interface PostListAndRouteOptionsProps {
  meta: RoomMeta;
  uniqueFormTypeNames: string[];
  onChange: (changes: RoomMeta) => void;
}

/** With which posts and which tab the room opens, out of what its folders are for. */
export function PostListAndRouteOptions({
  meta,
  uniqueFormTypeNames,
  onChange,
}: PostListAndRouteOptionsProps) {
  const { translate } = useTranslation();
  const choices = getAllPossibleRoomEntryTabAndListForFormTypes(uniqueFormTypeNames);
  const usual = getDefaultRoomEntryTabAndListForFormTypes(uniqueFormTypeNames);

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
      // What the room has no folder for any more stays stored until the member picks something else.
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
