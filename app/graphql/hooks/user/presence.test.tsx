/*
 * Tests the presence context with four members and one chat. Small components print the status as
 * text, and the test compares that text while colleagues open and leave the app.
 */
import { test } from 'app/testing/organisation';
import { useEffect } from 'react';
import { expect } from 'vitest';
import { render } from 'vitest-browser-react';
import { NOTIFY_USER_IS_ONLINE } from './mutations/useNotifyUserIsOnline';
import {
  OnlinePresenceContextProvider,
  useOnlinePresence,
  useRoomOnlinePresence,
} from './OnlinePresenceContext';

/**
 * Positions give the ids: INES is 1 and SUPPORT is 4.
 */
const [INES, TOMAS, GRETA, SUPPORT] = [1, 2, 3, 4];

function Presence({ userId }: { userId: number }) {
  const { register, isOnline } = useOnlinePresence(userId);
  // Passed directly as the effect, so whatever register returns acts as its cleanup.
  useEffect(register, [register]);
  return (
    <p>
      {userId} {isOnline ? 'here' : 'away'}
    </p>
  );
}

function Chat({ roomId }: { roomId: number }) {
  const { hasOnlineStatus, isOnline } = useRoomOnlinePresence({ roomId, roomType: 'chat' });
  return <p>{hasOnlineStatus ? `chat ${isOnline ? 'here' : 'away'}` : 'no chat'}</p>;
}

test('colleagues appear online and offline as they open and close the app', async ({ organisation }) => {
  const tomas = await organisation.colleague('tomas');
  const leave = tomas.open();
  const greta = await organisation.colleague('greta');
  // Greta comes online through the mutation alone, while Tomas opens the app.
  await greta.run(NOTIFY_USER_IS_ONLINE, {});

  const ines = await organisation.signIn('ines');
  const screen = await render(
    <OnlinePresenceContextProvider>
      {[INES, TOMAS, GRETA, SUPPORT].map((id) => (
        <Presence key={id} userId={id} />
      ))}
      <Chat roomId={28} />
    </OnlinePresenceContextProvider>,
    { wrapper: ines.wrapper },
  );
  // Retries until the text appears. The exact comparison below does not retry, so it has to come
  // after these waits.
  await expect.element(screen.getByText('2 here')).toBeVisible();
  await expect.element(screen.getByText('chat here')).toBeVisible();
  // The paragraphs join without a separator, so one string checks all four members and their
  // order.
  expect(screen.container.textContent).toContain('1 here2 here3 here4 away');

  // When one member comes online, the others keep their status.
  const support = await organisation.colleague('support');
  support.open();
  await expect.element(screen.getByText('4 here')).toBeVisible();
  expect(screen.container.textContent).toContain('1 here2 here3 here4 here');

  // The chat turns away with Tomas, although Greta and Support were shown as online just before.
  leave();
  await expect.element(screen.getByText('2 away')).toBeVisible();
  await expect.element(screen.getByText('chat away')).toBeVisible();
});
