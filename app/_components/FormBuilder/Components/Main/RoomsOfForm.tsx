/*
 * Shows a message about editing a form, followed by a scrolling list of the rooms that use it. It
 * only displays: the buttons that confirm or cancel have to come from whatever renders it.
 */
import { faComments } from '@fortawesome/free-regular-svg-icons/faComments';
import type { FormDefinition } from 'app/_components/FormBuilder/Utils/formDefinition';
import { roomsOf } from 'app/_components/FormBuilder/Utils/formPayload';
import { Glyph } from 'app/_components/Icon/Glyph';
import { onFileServer } from 'app/_helpers/onFileServer';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';

/** Lists the rooms that a change of the form affects. */
export function RoomsOfForm({ form }: { form: FormDefinition }) {
  const { translate } = useTranslation();
  // Read once, so the count in the message always equals the length of the list. A form without
  // rooms gives a count of 0 and an empty list.
  const rooms = roomsOf(form);
  return (
    <StyledQuestion>
      {translate('edit_form_message', { form_name: form.name, smart_count: rooms.length })}
      <StyledRooms>
        {rooms.map(({ loop_id, name, icon }) => (
          <li key={loop_id}>
            <StyledIconBox>
              {icon ? <img src={onFileServer(icon)} alt="" /> : <Glyph icon={faComments} />}
            </StyledIconBox>
            {name}
          </li>
        ))}
      </StyledRooms>
    </StyledQuestion>
  );
}

const StyledQuestion = styled.div`
  max-width: 25rem;
  overflow-wrap: anywhere;
`;

/**
 * The height is capped, so a form used in many rooms scrolls here rather than stretching its
 * container.
 */
const StyledRooms = styled.ul`
  max-height: 300px;
  margin: 0.75rem 0 0;
  padding: 0;
  overflow-y: auto;
  list-style: none;
  li {
    display: flex;
    align-items: center;
    gap: 0.5rem;
    padding: 0.25rem 0;
  }
`;

/**
 * The fixed size keeps the names aligned, whether a room has an image or the fallback glyph.
 */
const StyledIconBox = styled.span`
  display: grid;
  flex: none;
  width: 30px;
  height: 30px;
  place-content: center;
  img {
    width: 28px;
    height: 28px;
    border: 1px solid white;
    border-radius: 50%;
    object-fit: cover;
  }
`;
