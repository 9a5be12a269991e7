/*
 * Checks two ways in which text reaches the composer other than by typing: text handed back
 * through the room's outbox during the first render, and a paste that carries several formats at
 * once. Both tests sign in and render the real footer for the same room.
 */
import { useOutbox } from 'app/graphql/hooks/chat/useOutboxes';
import { GET_USER } from 'app/graphql/hooks/user/query/useUser';
import { test } from 'app/testing/organisation';
import { useLayoutEffect } from 'react';
import { expect } from 'vitest';
import { render } from 'vitest-browser-react';
import { ChatFooter } from './ChatFooter';

const BIRTHDAY_CAKE = 27;

/** Returns a text to the composer while the chat renders, as happens with unsent text after a reload. */
function GiveBack({ text }: { text: string }) {
  const outbox = useOutbox(BIRTHDAY_CAKE);
  // A layout effect runs after both siblings have rendered, so the footer has already read its
  // first text. As the earlier sibling, this one still runs before the footer's own layout effect,
  // which then has to notice the change.
  useLayoutEffect(() => outbox.returnText(text), [outbox, text]);
  return null;
}

test('text that is returned while the chat opens appears in the composer', async ({ organisation }) => {
  const { client, wrapper } = await organisation.signIn('ines');
  await client.query({ query: GET_USER });
  const page = await render(
    <>
      <GiveBack text="<p>Half a thought</p>" />
      <ChatFooter roomId={BIRTHDAY_CAKE} />
    </>,
    { wrapper },
  );
  await expect.element(page.getByRole('textbox')).toHaveTextContent('Half a thought');
});

test('cells copied from a spreadsheet are pasted as text, not as the image that comes with them', async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('ines');
  const page = await render(<ChatFooter roomId={BIRTHDAY_CAKE} />, { wrapper });
  const text = page.getByRole('textbox');
  await text.click();
  const clipboardData = new DataTransfer();
  clipboardData.setData('text/plain', 'Eggs\t12');
  clipboardData.setData('text/html', '<table><tr><td>Eggs</td><td>12</td></tr></table>');
  clipboardData.items.add(new File(['?'], 'image.png', { type: 'image/png' }));
  text.element().dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true }));
  // Accepts the two cells with or without whitespace between them.
  await expect.element(text).toHaveTextContent(/Eggs\s*12/);
});
