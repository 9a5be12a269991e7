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
  useLayoutEffect(() => outbox.giveBack(text), [outbox, text]);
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
