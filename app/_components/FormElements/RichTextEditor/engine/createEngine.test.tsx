/*
 * Drives a real engine in a browser page, types with real key presses, and compares the HTML that
 * `getHTML` returns with an exact expected string. `open` builds the text and its engine,
 * `clickAfter` places the caret, and most tests are tables whose rows hold the starting HTML, the
 * action and the result. The engine and its stop function are shared through module variables, so
 * a test has to call `open` before `clickAfter`. It should do so once, because the cleanup after a
 * test reaches just the latest engine.
 */
import { storedTexts } from 'app/testing/storedTexts';
import { afterEach, expect, test, vi } from 'vitest';
import { cdp, userEvent } from 'vitest/browser';
import { createEngine, type Engine, type EngineCommand } from './createEngine';
import { createText } from './createText';

const onImageRemove = vi.fn();
let engine: Engine;
let stop: () => void;

afterEach(() => {
  stop();
  engine.destroy();
  // Clears the recorded calls, since the mock is shared and the image test counts them.
  onImageRemove.mockReset();
});

/**
 * Repeats the order used by the app: the text exists first, and the engine then takes over its
 * element. `follow` is needed even where no callback is checked, because its observer also puts
 * the empty paragraph back after a deletion.
 */
function open(html: string) {
  const text = createText(html);
  document.body.append(text.element);
  stop = text.follow({ onInput: vi.fn(), onImageRemove });
  engine = createEngine(text, vi.fn());
  return engine;
}

/** Places the caret after a word. */
function clickAfter(word: string) {
  const walker = document.createTreeWalker(engine.element, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const text = walker.currentNode as Text;
    const at = text.data.indexOf(word);
    // An empty word matches at 0 in the first text node, which places the caret at the very start
    // of that node.
    if (at < 0) continue;
    // Has to come before `collapse`, which then overrides whatever selection was restored.
    engine.selection.restore();
    document.getSelection()?.collapse(text, at + word.length);
    return;
  }
  throw new Error(`${word} isn't in the text`);
}

/**
 * Each name is a key of `storedTexts`. The word's first occurrence in the source must be in
 * visible text, not in a tag or attribute, because the test edits the first matching text node but
 * builds its expectation with a plain string replacement.
 */
const words: [name: string, word: string][] = [
  ['a mention', 'photos'],
  ['hashtags and emoji', 'first'],
  ['formatting', 'Centre'],
  ['older formatting', 'Saturday'],
  ['lists', 'port'],
  ['a table', 'pier'],
  ['code', 'sail'],
  ['links', 'weather'],
  ['from a word processor', 'Budget'],
  ['a framed page', 'Thanks'],
  ['a style sheet', 'aboard'],
  ['a page of its own', 'Hello'],
];

test.each(words)('the editor changes only the edited word of a stored text: %s', async (name, word) => {
  // An unknown name doesn't pass unnoticed: the text is then empty and `clickAfter` throws.
  const source = storedTexts[name] ?? '';
  const { getHTML } = open(source);
  // Creating the engine may rewrite the markup in the element, but `rewrite` doesn't count that as
  // a change, so the source must come back character for character.
  expect(getHTML()).toBe(source);
  clickAfter(word);
  await userEvent.keyboard('xy');
  // The library cleans up the markup with a delay.
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(getHTML()).toBe(source.replace(word, `${word}xy`));
});

/**
 * The expected HTML is the stored form, in which the browser has rewritten some values: `#b8312f`
 * becomes `rgb(184, 49, 47)`, as b8, 31 and 2f are 184, 49 and 47.
 */
const formats: [command: EngineCommand, value: string | undefined, before: string, after: string][] = [
  ['bold', undefined, '<p>a</p>', '<p><strong>a</strong></p>'],
  ['strikethrough', undefined, '<p>a</p>', '<p><s>a</s></p>'],
  ['fontsize', '24px', '<p>a</p>', '<p><span style="font-size: 24px;">a</span></p>'],
  ['forecolor', '#b8312f', '<p>a</p>', '<p><span style="color: rgb(184, 49, 47);">a</span></p>'],
  ['forecolor', '', '<p><span style="color: red;">a</span></p>', '<p>a</p>'],
  ['removeformat', undefined, '<p><b>a</b> <span style="color: red;">b</span></p>', '<p>a b</p>'],
  ['insertorderedlist', undefined, '<p>a</p><p>b</p>', '<ol><li>a</li><li>b</li></ol>'],
  ['justifycenter', undefined, '<p>a</p>', '<p style="text-align: center;">a</p>'],
  ['createlink', 'https://a.example/', '<p>a</p>', '<p><a href="https://a.example/">a</a></p>'],
];

test.each(formats)('the editor runs the command %s with the value %j', (command, value, before, after) => {
  const { element, selection, run, getHTML } = open(before);
  selection.restore();
  document.getSelection()?.selectAllChildren(element);
  run(command, value);
  expect(getHTML()).toBe(after);
});

/**
 * The line breaks and tabs are inside the span, so a caret placed after `tomas` is still within
 * the mention, and typed text has to be moved out of it.
 */
const tomas = '<span class="fr-deletable fr-tribute">\n\t\t@tomas\n\t</span>';
const smile = '<span class="fr-deletable">😀</span>';
/**
 * `{Backspace>4/}` presses the key four times: three for `you` and one for the space before it.
 * `{Control>}` holds the key down until `{/Control}`. In the Ctrl+B row, `bc` is typed in bold,
 * ArrowLeft moves between the two letters, and `d` lands there, giving `bdc`.
 */
const keys: [name: string, before: string, word: string, keys: string, after: string][] = [
  [
    'text after a mention stays outside it',
    `<p>Hi ${tomas}</p>`,
    'tomas',
    "'s boat{Backspace}",
    `<p>Hi ${tomas}'s boa</p>`,
  ],
  [
    'text after an emoji stays outside it',
    `<p>Hi ${smile} you</p>`,
    '😀',
    ' and',
    `<p>Hi ${smile} and you</p>`,
  ],
  ['text before an emoji stays outside it', `<p>${smile} you</p>`, '', 'Hi', `<p>Hi${smile} you</p>`],
  ['text inside a mention turns it into plain text', `<p>${tomas}</p>`, '@to', 'xy', '<p>@toxymas</p>'],
  [
    'Enter after a mention starts a plain paragraph',
    `<p>${tomas}</p>`,
    'tomas',
    '{Enter}a',
    `<p>${tomas}</p><p>a</p>`,
  ],
  [
    'Backspace after a mention removes all of it',
    `<p>Hi ${tomas} you</p>`,
    'tomas',
    '{Backspace}',
    '<p>Hi  you</p>',
  ],
  [
    'Backspace removes the space after a bold word',
    '<p><b>Hi</b> you</p>',
    'you',
    '{Backspace>4/}',
    '<p><b>Hi</b></p>',
  ],
  [
    'Backspace removes the space after a link',
    '<p><a href="/a">Hi</a> you</p>',
    'you',
    '{Backspace>4/}',
    '<p><a href="/a">Hi</a></p>',
  ],
  [
    'text that replaces the only character of a <big> element stays in it',
    '<p>a<big>b</big></p>',
    'b',
    '{Backspace}c',
    '<p>a<big>c</big></p>',
  ],
  [
    'Ctrl+B makes the text that follows bold',
    '<p>a</p>',
    'a',
    '{Control>}b{/Control}bc{Control>}b{/Control}{ArrowLeft}d',
    '<p>a<strong>bdc</strong></p>',
  ],
  [
    'Backspace at the start of a heading joins it to the paragraph above',
    '<p>a</p><h2>b</h2>',
    'a',
    '{ArrowRight}{Backspace}c',
    '<p>acb</p>',
  ],
];

test.each(keys)('typing in the editor: %s', async (_name, before, word, typed, after) => {
  const { getHTML } = open(before);
  clickAfter(word);
  await userEvent.keyboard(typed);
  // Browsers may write a space at the edge of a text node as `&nbsp;`, so both kinds count as
  // equal here.
  expect(getHTML().replaceAll('&nbsp;', ' ')).toBe(after);
});

/**
 * The `!` in each result is typed after pasting and shows where the caret ended up.
 */
const pastes: [name: string, before: string, word: string, pasted: string, after: string][] = [
  ['plain text keeps its spaces', '<p>a b</p>', 'a', ' x ', '<p>a x ! b</p>'],
  ['a single paragraph becomes part of the sentence', '<p>a b</p>', 'a', '<p>x</p>', '<p>ax! b</p>'],
  [
    'several paragraphs split the sentence once',
    '<p>a b</p>',
    'a',
    '<p>x</p><p>y</p>',
    '<p>ax</p><p>y! b</p>',
  ],
  [
    'at the end of a text, typing continues in the pasted empty paragraph',
    '<p>a b</p>',
    'b',
    '<p>x</p><p><br></p>',
    '<p>a b</p><p>x</p><p>!</p>',
  ],
  [
    'within a sentence, the pasted empty paragraph takes the rest of it',
    '<p>ab</p>',
    'a',
    '<p>x</p><p><br></p>',
    '<p>ax</p><p>!b</p>',
  ],
  [
    'paragraphs become items of the surrounding list',
    '<ul><li>a b</li></ul>',
    'a',
    '<p>x</p><p>y</p>',
    '<ul><li>ax</li><li>y! b</li></ul>',
  ],
  [
    'typing continues inside a code block',
    '<p>a</p>',
    'a',
    '<pre><code>x</code></pre>',
    '<p>a</p><pre><code>x!</code></pre>',
  ],
  [
    'typing continues below a table',
    '<p>a</p>',
    'a',
    '<table><tbody><tr><td>x</td></tr></tbody></table>',
    '<p>a</p><table><tbody><tr><td>x</td></tr></tbody></table><p>!</p>',
  ],
];

test.each(pastes)('pasting into the editor, with undo: %s', async (_name, before, word, pasted, after) => {
  const { getHTML, paste, run } = open(before);
  clickAfter(word);
  paste(pasted);
  await userEvent.keyboard('!');
  expect(getHTML().replaceAll('&nbsp;', ' ')).toBe(after);
  // The first undo takes back the `!` and the second the whole paste, so a paste that took more
  // than one step would fail.
  run('undo');
  run('undo');
  expect(getHTML()).toBe(before);
});

test('undo reverts one action at a time, however quickly they followed each other', async () => {
  const { getHTML, insertHTML, run } = open('<p>One</p>');
  clickAfter('One');
  await userEvent.keyboard('s');
  insertHTML('<b>three</b>');
  clickAfter('One');
  await userEvent.keyboard('!');
  run('justifycenter');
  await userEvent.keyboard('?');
  // Starts with the state before any undo, so five undos give six entries, one for each of the
  // five actions plus the original text.
  const steps = [getHTML()];
  for (let step = 0; step < 5; step++) {
    await userEvent.keyboard('{Control>}z{/Control}');
    steps.push(getHTML());
  }
  expect(steps).toEqual([
    '<p style="text-align: center;">One!?s<b>three</b></p>',
    '<p style="text-align: center;">One!s<b>three</b></p>',
    '<p>One!s<b>three</b></p>',
    '<p>Ones<b>three</b></p>',
    '<p>Ones</p>',
    '<p>One</p>',
  ]);
  run('redo');
  expect(getHTML()).toBe('<p>Ones</p>');
});

test('removing an image reports it if the member did it, not if the app replaced the text', async () => {
  const { setHTML, run } = open('<p>a<img src="/a.png"></p>');
  // The observer reports later, but `setHTML` has updated the list of known images by then, so
  // `a.png` must not be reported.
  setHTML('<p>b<img src="/b.png"></p>');
  engine.selection.restore();
  document.getSelection()?.selectAllChildren(engine.element);
  await userEvent.keyboard('{Delete}');
  await vi.waitFor(() => expect(onImageRemove).toHaveBeenCalledOnce());
  // The reported source is the resolved `src` property, hence the origin in front of the path.
  expect(onImageRemove).toHaveBeenCalledWith(`${window.location.origin}/b.png`);
  run('undo');
  expect(engine.element.querySelector('img')).not.toBeNull();
});

/**
 * The last column holds functions because `engine` is assigned only when the test calls `open`.
 */
const emptied: [name: string, html: string, empty: () => unknown][] = [
  ['new text', '', () => undefined],
  ['text cleared by the app', '<p>On my way</p>', () => engine.clear()],
  [
    'text deleted by the member',
    '<p>On my</p><p>way</p>',
    () => {
      document.getSelection()?.selectAllChildren(engine.element);
      engine.run('delete');
    },
  ],
];

test.each(emptied)('IME input into an empty editor adds one paragraph: %s', async (_name, html, empty) => {
  const { element, getHTML } = open(html);
  element.focus();
  await empty();
  // After a deletion the paragraph is restored by the mutation observer, so it may not be there at
  // once.
  await vi.waitFor(() => expect(element.innerHTML).toBe('<p><br></p>'));
  // Each call replaces the previous composition, as an input method does while a word grows. These
  // commands belong to the DevTools protocol, so the test needs a Chromium browser.
  for (const text of ['T', 'Th', 'The'])
    await cdp().send('Input.imeSetComposition', {
      text,
      selectionStart: text.length,
      selectionEnd: text.length,
    });
  // Commits the composition: `There` takes the place of `The` and isn't added to it.
  await cdp().send('Input.insertText', { text: 'There' });
  expect(getHTML()).toBe('<p>There</p>');
});
