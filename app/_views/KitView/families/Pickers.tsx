/*
 * Renders autocomplete pickers in their different setups: searching, free entry, preselected,
 * limited, very long, empty and locked. The searching ones are told a type of entity, while the
 * static ones get options or a starting value built here. No change handlers are passed, so
 * nothing chosen comes back to this component.
 */
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { AutoComplete } from 'app/_components/AutoComplete/AutoComplete';
import { PEOPLE } from 'app/_views/KitView/people';
import { Specimen } from 'app/_views/KitView/Specimen';
import {
  getSearchHashtagEntity,
  getSearchRoomEntity,
  getSearchUserEntity,
  getSearchUserGroupEntity,
} from 'app/graphql/hooks/search';
import styled from 'app/theme/styled';

/**
 * map also passes the index and the array, so a second parameter added to getSearchUserEntity
 * would receive the index.
 */
const people = PEOPLE.map(getSearchUserEntity);
/**
 * The order counts: slice(1, 2) below takes the room out of this list, as an array of one, for
 * both locked pickers.
 */
const others = [
  getSearchUserGroupEntity({ id: 1, name: 'Night shift' }),
  getSearchRoomEntity({ id: 1, name: 'North Pier' }),
  getSearchHashtagEntity({ tag: 'news' }),
];
/**
 * Built once at module load, so rendering again doesn't create ten thousand objects. Ids start at
 * 0 and names at 1: id 0 is 'Member 1' and id 9999 is 'Member 10000'.
 */
const crowd = Array.from({ length: 10_000 }, (_, id) =>
  getSearchUserEntity({ id, displayName: `Member ${id + 1}` }),
);

/**
 * The limited picker starts with two people and limitSelectOption={2}, so it is full from the
 * outset. The two values have to change together to keep showing that state.
 */
export default function Pickers() {
  return (
    <StyledPickers>
      <Specimen name="Search as you type">
        <AsyncSearchAutoComplete type="userAndGroup" multiple label="Members and groups" width="20rem" />
      </Specimen>
      <Specimen name="One choice">
        <AsyncSearchAutoComplete type="room" label="Room" width="20rem" />
      </Specimen>
      <Specimen name="Typed and pasted names">
        <AsyncSearchAutoComplete
          type="user"
          multiple
          label="Invite"
          placeholder="names or addresses"
          allowCreateOption
          allowPaste
          width="20rem"
        />
      </Specimen>
      <Specimen name="Chosen">
        <AutoComplete multiple label="All kinds" defaultValue={people.concat(others)} width="20rem" />
      </Specimen>
      <Specimen name="At its limit">
        <AutoComplete
          multiple
          label="At most two"
          limitSelectOption={2}
          defaultValue={people.slice(0, 2)}
          width="20rem"
        />
      </Specimen>
      <Specimen name="Ten thousand options">
        <AutoComplete label="Crowd" options={crowd} width="20rem" />
      </Specimen>
      <Specimen name="No options">
        <AutoComplete label="Nobody" width="20rem" />
      </Specimen>
      <Specimen name="Locked">
        <AutoComplete disabled label="Room" defaultValue={others.slice(1, 2)} width="20rem" />
      </Specimen>
      <Specimen name="Locked, can be changed">
        <AutoComplete
          disabled
          allowChangeOption
          label="Room"
          defaultValue={others.slice(1, 2)}
          width="20rem"
        />
      </Specimen>
    </StyledPickers>
  );
}

/**
 * Lets the specimens flow side by side and wrap when the row is full.
 */
const StyledPickers = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 2rem;
`;
