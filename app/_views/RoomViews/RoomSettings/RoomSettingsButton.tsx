/*
 * Renders a cog button that leads to the editor of the given room. The path is built at the time
 * of the click, and the translated label becomes the title, so the button is named even without
 * children.
 */
import { faCog } from '@fortawesome/free-solid-svg-icons/faCog';
import { Button } from 'app/_components/FormElements';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import type { ReactNode } from 'react';
import { useNavigate } from 'react-router';

interface RoomSettingsButtonProps {
  roomId: number | string;
  children?: ReactNode;
}

/** Opens the room editor. */
export function RoomSettingsButton({ roomId, children }: RoomSettingsButtonProps) {
  const navigate = useNavigate();
  const label = useTranslate({ id: 'edit_room' });
  // The navigation may return a promise, which `void` discards, because nothing here waits for it.
  return (
    <Button
      tertiary
      width="auto"
      title={label}
      rightIcon={faCog}
      onClick={() => void navigate(pathTo(routes.roomEditor, { roomId }))}
    >
      {children}
    </Button>
  );
}
