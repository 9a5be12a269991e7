/*
 * Edits a room's name, visibility and description. All values come from the room prop, and each
 * control reports its change at once through onChange, so nothing is kept or saved here. The
 * description travels as HTML between the room and the editor, whose toolbars and choices come
 * from descriptionEditor.
 */
import { Button } from 'app/_components/FormElements/NewButton';
import { Input } from 'app/_components/FormElements/NewInput';
import { Label } from 'app/_components/FormElements/NewLabel';
import type { RoomCreatorState } from 'app/_components/RoomCreator/Utils/roomRecord';
import { Blurb, Section } from 'app/_components/RoomCreator/Utils/StyledComponents';
import TalEditor from 'app/_components/TalEditor';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { CHOICES, TOOLBARS } from './descriptionEditor';

export interface InfoComponentProps {
  room: Pick<RoomCreatorState, 'description' | 'name' | 'visibility'>;
  /**
   * Receives just the field that changed, for example only name while typing, so the parent must
   * merge it and keep the rest.
   */
  onChange: (changes: Partial<RoomCreatorState>) => void;
}

export function InfoComponent({ room: { name, description, visibility }, onChange }: InfoComponentProps) {
  const { translate } = useTranslation();
  // Builds one of the two visibility buttons. The selected one loses the border and the tertiary
  // look and is announced as pressed. Clicking it again does nothing, so the parent gets no change
  // without a difference.
  const visibilityButton = (value: string, text: string) => (
    <Button
      center
      tertiary={visibility !== value}
      withBorder={visibility !== value}
      aria-pressed={visibility === value}
      text={text}
      onClick={() => visibility !== value && onChange({ visibility: value })}
    />
  );
  // The explanation below the buttons has just two texts: public has its own, and any other value,
  // even an unset one, gets the private text.
  return (
    <>
      <Input
        fullWidth
        required
        label={translate('loop_name')}
        id="loop_name"
        name="loop_name"
        value={name}
        onChange={({ target }) => onChange({ name: target.value })}
      />
      <Section>
        <Label>{translate('who_can_see_room')}</Label>
        <StyledButtons role="group" aria-label={translate('who_can_see_room')}>
          {visibilityButton('private', translate('private_loop'))}
          {visibilityButton('public', translate('public_loop'))}
        </StyledButtons>
        <Blurb>{translate(visibility === 'public' ? 'public_loop_descrip' : 'loop_private_descrip')}</Blurb>
      </Section>
      <Section>
        <Label>{translate('room_description')}</Label>
        <TalEditor
          value={description}
          onChange={(html) => onChange({ description: html })}
          toolbars={TOOLBARS}
          choices={CHOICES}
          height={150}
        />
      </Section>
    </>
  );
}

/**
 * Sets the two visibility buttons side by side.
 */
const StyledButtons = styled.div`
  display: flex;
  gap: 0.5rem;
`;
