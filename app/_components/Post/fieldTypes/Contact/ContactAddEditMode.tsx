/*
 * Edits a contact, which is a room or member plus the text of its button, as one object. The
 * picker and the text input each change some of its properties, and each change passes on the
 * whole object, so neither undoes the other's part. Saved contacts are turned into search entities
 * for the picker, and picked entities back into contacts.
 */
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { Container, Input } from 'app/_components/FormElements';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { getSearchRoomEntity, getSearchUserEntity } from 'app/graphql/hooks/search/utils';
import { useMemo } from 'react';
import { DEFAULT_BUTTON_LABEL, isRoom, type SavedContact } from './savedContact';

type Props = Pick<PostFieldProps, 'editedValue' | 'label' | 'onChange' | 'required' | 'savedValue'>;

export function ContactAddEditMode({ label, required, savedValue, editedValue, onChange }: Props) {
  // An edited contact replaces the saved one as a whole; the two aren't merged here. That works
  // because the first change already copies the saved properties.
  const contact = (editedValue ?? savedValue ?? {}) as SavedContact;
  const { type, id, name, image, button_label } = contact;
  // Depends on the single properties without the button's text, so typing there doesn't hand the
  // picker a new selection.
  const selection = useMemo(() => toEntities({ type, id, name, image }), [type, id, name, image]);
  const change = (updates: SavedContact) => onChange({ ...contact, ...updates });
  return (
    <Container label={label.input} required={required} padded>
      <AsyncSearchAutoComplete
        label={label.inputSearch}
        type={SearchType.userAndRoom}
        padded
        value={selection}
        onStateChange={([picked]) => change(toContact(picked))}
      />
      <Input
        label={label.buttonLabelLabel}
        placeholder={DEFAULT_BUTTON_LABEL}
        value={button_label ?? DEFAULT_BUTTON_LABEL}
        onChange={({ target }) => change({ button_label: target.value })}
      />
    </Container>
  );
}

/**
 * A contact with an id but no type is treated as a member.
 */
function toEntities({ type, id, name = '', image }: SavedContact) {
  if (!id) return [];
  if (isRoom(type)) return [getSearchRoomEntity({ id, name, iconUrl: image })];
  return [getSearchUserEntity({ id, displayName: name, avatarSrc: image })];
}

interface PickedProps {
  id: number;
  name?: string;
  iconUrl?: string | null;
  displayName?: string;
  avatarSrc?: string | null;
}

/** Without a selection, clears the contact. */
function toContact(picked?: SearchEntity): SavedContact {
  // The keys must be present with undefined: spread over the contact, they overwrite the old
  // values, while an empty object would keep them. The button's text survives. In a required
  // field, findMissing reports such keys as missing.
  if (!picked) return { type: undefined, id: undefined, name: undefined, image: undefined };
  const { id, name, iconUrl, displayName, avatarSrc } = picked.typeSpecificProps as unknown as PickedProps;
  // Rooms are written as "room" even if the saved contact said "loop".
  return picked.type === 'room'
    ? { type: 'room', id, name, image: iconUrl }
    : { type: 'users', id, name: displayName, image: avatarSrc };
}
