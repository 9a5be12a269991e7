/*
 * Draws a room option as a bordered button with a translated label and an icon. The option types
 * share it, so that they differ in what a click does and not in their look.
 */
import { Button } from 'app/_components/FormElements';
import { NamedIcon } from 'app/_views/ListViews/ListTypes/RoomInfo/Components/NamedIcon';
import type { RoomOption } from 'app/graphql/hooks/rooms/RoomDetails';
import { serverPhrase, Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';

/**
 * What Options hands to the component of an option: the option's own fields and the room that it
 * acts on.
 */
export type OptionProps = RoomOption & { roomId: string };

interface OptionButtonProps extends Pick<RoomOption, 'icon' | 'label'> {
  /** Replaces the named icon. */
  iconComponent?: ReactNode;
  onClick: () => void;
}

export function OptionButton({ label, icon, iconComponent, onClick }: OptionButtonProps) {
  return (
    <StyledButton
      tertiary
      withBorder
      padded
      text={<Translate id={serverPhrase(label)} />}
      rightIconComponent={iconComponent ?? <NamedIcon name={icon} />}
      onClick={onClick}
    />
  );
}

/**
 * Moves the label and the icon to opposite ends of the button.
 */
const StyledButton = styled(Button)`
  justify-content: space-between;
`;
