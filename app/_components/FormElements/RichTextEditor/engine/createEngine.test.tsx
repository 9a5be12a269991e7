import { storedTexts } from 'app/testing/storedTexts';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { createEngine, type Engine, type EngineCommand } from './createEngine';

const host = document.createElement('div');
const onImageRemove = vi.fn();
let engine: Engine;

beforeEach(() => document.body.append(host));
afterEach(() => {
  engine.destroy();
  host.remove();
  onImageRemove.mockReset();
});

function open(html: string) {
  engine = createEngine(host, { html, onInput: vi.fn(), onImageInsert: vi.fn(), onImageRemove });
  return engine;
}

/** Puts the caret behind a word of the text. */
function clickBehind(word: string) {
  const walker = document.createTreeWalker(engine.element, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const text = walker.currentNode as Text;
    const at = text.data.indexOf(word);
    if (at < 0) continue;
    engine.selection.restore();
    document.getSelection()?.collapse(text, at + word.length);
    return;
  }
  throw new Error(`${word} isn't in the text`);
}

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

test.each(words)('%s: typing changes nothing but the word', async (name, word) => {
  const source = storedTexts[name] ?? '';
  const { getHTML } = open(source);
  expect(getHTML()).toBe(source);
  clickBehind(word);
  await userEvent.keyboard('xy');
  // The library tidies up a little later.
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(getHTML()).toBe(source.replace(word, `${word}xy`));
});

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

test.each(formats)('%s %s', (command, value, before, after) => {
  const { element, selection, run, getHTML } = open(before);
  selection.restore();
  document.getSelection()?.selectAllChildren(element);
  run(command, value);
  expect(getHTML()).toBe(after);
});

test('undo takes back one thing at a time', async () => {
  const { getHTML, insertHTML, run } = open('<p>One</p>');
  clickBehind('One');
  await userEvent.keyboard(' two');
  insertHTML('<b>three</b>');
  clickBehind('One');
  run('justifycenter');
  const steps = [getHTML()];
  for (let step = 0; step < 3; step++) {
    run('undo');
    steps.push(getHTML());
  }
  expect(steps).toEqual([
    '<p style="text-align: center;">One two<b>three</b></p>',
    '<p>One two<b>three</b></p>',
    '<p>One two</p>',
    '<p>One</p>',
  ]);
  run('redo');
  expect(getHTML()).toBe('<p>One two</p>');
});

test('an image that the member deletes is reported, one that the owner replaces isn’t', async () => {
  const { setHTML, run } = open('<p>a<img src="/a.png"></p>');
  setHTML('<p>b<img src="/b.png"></p>');
  engine.selection.restore();
  document.getSelection()?.selectAllChildren(engine.element);
  await userEvent.keyboard('{Delete}');
  await vi.waitFor(() => expect(onImageRemove).toHaveBeenCalledOnce());
  expect(onImageRemove).toHaveBeenCalledWith(`${window.location.origin}/b.png`);
  run('undo');
  expect(engine.element.querySelector('img')).not.toBeNull();
});
