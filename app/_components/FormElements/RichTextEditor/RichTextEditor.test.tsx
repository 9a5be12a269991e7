/*
 * Drives the editor in a real browser with clicks, key presses and hand-made DOM events, and
 * checks the HTML that reaches its callbacks and what stays in the text. Each test signs in first
 * and renders inside the wrapper that this returns. The text can be edited before the toolbar has
 * loaded, so some tests type at once, while those that depend on the loaded tools wait for the
 * toolbar or press its buttons first.
 */
import { FileDropzone } from 'app/_components/Post/fieldTypes/FileAttachments/FileDropzone';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { test } from 'app/testing/organisation';
import { useRef, useState } from 'react';
import { expect, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { CustomEditor, type EditorHandle, RichTextEditor } from '.';

/** A composer that sends with Enter or a button, like the chat's. */
function Composer({ onSend }: { onSend: (html: string) => void }) {
  // Starts at 0, which clears nothing, and rises with each send: 1, then 2. Each new number is
  // another truthy value, so every send clears the text, where a boolean left at `true` would
  // clear it once.
  const [sent, setSent] = useState(0);
  const editor = useRef<EditorHandle>(null);
  // The button passes `undefined` if the editor's handle isn't set, which the default turns into
  // an empty text.
  const send = (html = '') => {
    onSend(html);
    setSent(sent + 1);
  };
  return (
    <>
      <CustomEditor
        editorRef={editor}
        disableEnter
        resetModel={sent}
        onEnterPress={(_event, html) => send(html)}
      />
      <button type="button" onClick={() => send(editor.current?.getHTML())}>
        Send
      </button>
    </>
  );
}

test('a sent message includes its last character, and later input is kept', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const onSend = vi.fn();
  const page = await render(<Composer onSend={onSend} />, { wrapper });
  const text = page.getByRole('textbox');
  await text.click();
  // `now` follows Enter without a pause, so clearing the sent text must not take these letters
  // with it.
  await userEvent.keyboard('Cast off{Enter}now');
  expect(onSend).toHaveBeenLastCalledWith('<p>Cast off</p>');
  await page.getByRole('button', { name: 'Send' }).click();
  // Only `now` is left: the first send removed `Cast off` and nothing that came later.
  expect(onSend).toHaveBeenLastCalledWith('<p>now</p>');
  await expect.element(text).toHaveTextContent('');
});

test("Enter picks the mention being typed and doesn't send the message", async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const onSend = vi.fn();
  const page = await render(<Composer onSend={onSend} />, { wrapper });
  // The engine that the suggestions work with comes from the lazily loaded tools, so typing `@`
  // has to wait for them.
  await expect.element(page.getByRole('toolbar')).toBeVisible();
  const text = page.getByRole('textbox');
  await text.click();
  await userEvent.keyboard('@tomas');
  // Safari sends this after a composed word.
  const composed = new KeyboardEvent('keydown', {
    key: 'Enter',
    keyCode: 229,
    bubbles: true,
    cancelable: true,
  });
  // This Enter belongs to the composition, so it must neither pick the option nor send. The option
  // is still there on the next line.
  text.element().dispatchEvent(composed);
  await expect.element(page.getByRole('option')).toBeVisible();
  await userEvent.keyboard('{Enter}');
  // The matcher collapses white space, so the line breaks and tabs inside the mention and the
  // space after it don't show here.
  await expect.element(text).toHaveTextContent(/^@tomas$/);
  expect(onSend).not.toHaveBeenCalled();
  // There are no suggestions for a new hashtag, so Enter sends the message.
  await userEvent.keyboard('#brandnew{Enter}');
  // Spelled out as `suggestedWord` builds it, with 12 tabs before the word and 11 after it. The
  // non-breaking space behind the span lets the `#` start a new word.
  const mention = `<span class="fr-deletable fr-tribute">\n${'\t'.repeat(12)}@tomas\n${'\t'.repeat(11)}</span>`;
  expect(onSend).toHaveBeenCalledExactlyOnceWith(`<p>${mention}&nbsp;#brandnew</p>`);
});

test('Enter waits for a pending search of names, and sends the message if it finds nothing', async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('ines');
  const onSend = vi.fn();
  const nina: SearchEntity = {
    __typename: 'SearchEntity',
    id: '1',
    type: null,
    label: 'Nina',
    typeSpecificProps: { alias: 'nina' },
  };
  const searchMembers = async (typed: string) => {
    if (typed.length > 1) await new Promise((answer) => setTimeout(answer, 200));
    return 'nina'.startsWith(typed) ? [nina] : [];
  };
  const page = await render(
    <RichTextEditor
      disableEnter
      searchMembers={searchMembers}
      onEnterPress={(_event, html) => onSend(html)}
    />,
    { wrapper },
  );
  await expect.element(page.getByRole('toolbar')).toBeVisible();
  const text = page.getByRole('textbox');
  await text.click();
  await userEvent.keyboard('@n');
  await expect.element(page.getByRole('option')).toBeVisible();
  await userEvent.keyboard('in{Enter}');
  await expect.element(text).toHaveTextContent('@nina');
  await userEvent.keyboard('@n');
  await expect.element(page.getByRole('option')).toBeVisible();
  // The option for `n` was visible a moment ago, but it must not be picked for `nine`. The held
  // Enter sends the message once the search comes back empty.
  await userEvent.keyboard('ine{Enter}');
  await vi.waitFor(() => expect(onSend).toHaveBeenCalledOnce());
  // Matches only the end, as the mention picked earlier stands before it in the same text.
  expect(onSend.mock.lastCall?.[0]).toMatch(/@nine<\/p>$/);
});

test("a field reports its last character when it loses the focus, and nothing if it wasn't changed", async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('ines');
  const onChange = vi.fn();
  const page = await render(
    <>
      <CustomEditor defaultValue="<div>Old <b>text</b></div>" onChange={onChange} />
      <button type="button">Publish</button>
    </>,
    { wrapper },
  );
  // Gaining and losing the focus and a round trip through the code view all leave the text as it
  // was, so none of them may report a change.
  await page.getByText('Old').click();
  await page.getByRole('button', { name: 'Publish' }).click();
  await page.getByRole('button', { name: 'Code View' }).click();
  await expect.element(page.getByRole('textbox', { name: 'HTML' })).toBeVisible();
  await page.getByRole('button', { name: 'Code View' }).click();
  expect(onChange).not.toHaveBeenCalled();

  page.getByRole('textbox').element().focus();
  await userEvent.keyboard('!');
  // Moving the focus runs the container's `onBlur`, which flushes. The next line doesn't wait, so
  // the report has to be made synchronously.
  page.getByRole('button', { name: 'Publish' }).element().focus();
  expect(onChange).toHaveBeenCalledExactlyOnceWith('<div>Old <b>text!</b></div>');

  page.getByRole('textbox').element().focus();
  document.execCommand('insertText', false, '?');
  // The focus is still in the text, so no blur has reported the `?`. Leaving the page has to do
  // it.
  window.dispatchEvent(new Event('pagehide'));
  expect(onChange).toHaveBeenLastCalledWith('<div>Old <b>text!?</b></div>');
});

test("typing after a click on an image adds text after it, and closes the image's menu", async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('ines');
  // An empty canvas as a data URL gives an image that loads without a request.
  const picture = `<img src="${document.createElement('canvas').toDataURL()}" alt="Pier">`;
  const page = await render(<CustomEditor defaultValue={`<p>At the ${picture}</p>`} />, { wrapper });
  await page.getByRole('img', { name: 'Pier' }).click();
  await userEvent.keyboard('pier');
  await expect.element(page.getByRole('textbox')).toHaveTextContent('At the pier');
  const bar = page.getByRole('toolbar', { name: 'Image' });
  await expect.element(bar).not.toBeInTheDocument();
  await expect.element(page.getByRole('toolbar', { name: 'Formatting' })).toBeVisible();
  // The image can be clicked again, which also shows that the typed word was added and didn't
  // replace it.
  await page.getByRole('img', { name: 'Pier' }).click();
  await expect.element(bar).toBeVisible();
  await page.getByRole('button', { name: 'More Misc' }).click();
  await expect.element(bar).not.toBeInTheDocument();
});

test('text can be dragged within the editor, even beside a drop area for files', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const page = await render(
    <>
      <CustomEditor defaultValue="<p>On my way</p>" />
      <FileDropzone accept="image/*" onDrop={() => undefined} />
    </>,
    { wrapper },
  );
  const word = page.getByText('On my way').element();
  // `dispatchEvent` returns false if a listener cancelled the event. Four times true means that
  // neither the editor nor the drop area kept the browser from its own dragging of text.
  const drag = (type: string) =>
    word.dispatchEvent(
      new DragEvent(type, { bubbles: true, cancelable: true, dataTransfer: new DataTransfer() }),
    );
  expect(['dragstart', 'dragover', 'drop', 'dragend'].map(drag)).toEqual([true, true, true, true]);
});

test('typing continues at the caret after a toolbar command', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const onChange = vi.fn();
  const page = await render(<CustomEditor defaultValue="<p>a</p><p>b</p>" onChange={onChange} />, {
    wrapper,
  });
  // Without `exact`, a name would also match buttons that merely contain it.
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await page.getByText('a', { exact: true }).click();
  await press('Code View');
  await expect.element(page.getByRole('textbox', { name: 'HTML' })).toBeVisible();
  await press('Code View');
  // The `c` lands behind `a`, so the caret has survived the code view. Shift with the arrow then
  // extends the selection into the second paragraph, and the indent applies to both.
  await userEvent.keyboard('c{Shift>}{ArrowDown}{/Shift}');
  await press('More Misc');
  await press('Indent');
  // Collapses the selection to its end, so the table goes in after `b`.
  await userEvent.keyboard('{ArrowRight}');
  await press('Insert Table');
  await press('1 × 2');
  // The caret must already be in the first cell, as nothing clicks there. Tab moves it to the
  // second.
  await userEvent.keyboard('d{Tab}e');
  const indented = 'style="margin-left: 20px;"';
  await vi.waitFor(() =>
    expect(onChange).toHaveBeenLastCalledWith(
      `<p ${indented}>ac</p><p ${indented}>b</p><table style="width: 100%;"><tbody><tr><td>d</td><td>e</td></tr></tbody></table><p><br></p>`,
    ),
  );
});

test("pasted code appears at once, and highlighting it doesn't change later input", async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('ines');
  const page = await render(<CustomEditor defaultValue="<pre><code>old</code></pre>" />, { wrapper });
  await expect.element(page.getByRole('toolbar')).toBeVisible();
  const text = page.getByRole('textbox');
  await text.click();
  // Selects the old code, so that the paste replaces it.
  document.getSelection()?.selectAllChildren(text.element().querySelector('code') as Element);
  const clipboardData = new DataTransfer();
  clipboardData.setData('text/plain', 'const\ta = 1;');
  text
    .element()
    .dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }));
  // Checked without waiting. The pasted tab has already become two spaces.
  expect(text.element().textContent).toContain('const  a = 1;');
  await userEvent.keyboard('!');
  await vi.waitFor(() => expect(text.element().querySelector('[class^=hljs]')).not.toBeNull());
  // The `!` is still at the end, so highlighting has changed the markup around the text without
  // losing or moving what was typed meanwhile.
  expect(text.element().querySelector('pre code')?.textContent).toBe('const  a = 1;!');
});

test('scripts written in the code view are only kept for texts that render in their own iframe', async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('ines');
  const onChange = vi.fn();
  const page = await render(<CustomEditor onChange={onChange} />, { wrapper });
  // Replaces the whole HTML through the code view and returns what the editor reports. Resetting
  // the mock first makes the wait end at this report and not at an earlier one.
  const write = async (code: string) => {
    onChange.mockReset();
    await page.getByRole('button', { name: 'Code View' }).click();
    await page.getByRole('textbox', { name: 'HTML' }).fill(code);
    await page.getByRole('button', { name: 'Code View' }).click();
    await vi.waitFor(() => expect(onChange).toHaveBeenCalled());
    return onChange.mock.lastCall?.[0];
  };
  expect(await write('<p onclick="go()">Go</p><script>go()</script>')).toBe('<p>Go</p>');
  const ownPage = '<htmlcode><p onclick="go()">Go</p><script>go()</script></htmlcode>';
  expect(await write(ownPage)).toBe(ownPage);
  // The script and the handler are kept in the reported HTML, but must not exist as an element or
  // attribute in the editor's own page.
  expect(page.container.querySelector('script, [onclick]')).toBeNull();
});

// The first item of a row only fills the title. The file's name and type lead to the expected
// reason.
test.for([
  ['a document', 'menu.pdf', 'application/pdf', 'Only images can be added to this text.'],
  ["an image that the browser can't show", 'pier.heic', 'image/heic', "This file isn't a supported image."],
] as const)(
  'pasting %s shows why it is missing from the text',
  async ([, name, type, reason], { organisation }) => {
    const { wrapper } = await organisation.signIn('ines');
    const page = await render(<CustomEditor />, { wrapper });
    const text = page.getByRole('textbox');
    await text.click();
    const clipboardData = new DataTransfer();
    clipboardData.items.add(new File(['?'], name, { type }));
    text.element().dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true }));
    await expect.element(page.getByText(reason)).toBeVisible();
    expect(text.element().querySelector('img')).toBeNull();
  },
);

test('a pasted photo appears where it was pasted, although the member types on', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const page = await render(<CustomEditor />, { wrapper });
  const text = page.getByRole('textbox');
  await text.click();
  const clipboardData = new DataTransfer();
  clipboardData.items.add(new File(['?'], 'pier.jpg', { type: 'image/jpeg' }));
  text.element().dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true }));
  // Follows the paste without a wait, so the image may still be on its way into the text.
  document.execCommand('insertText', false, 'Our pier');
  // The image has to come before the words: it keeps the place of the paste and doesn't go to the
  // caret's new position.
  await expect.poll(() => text.element().innerHTML).toMatch(/<img.*Our pier/);
});
