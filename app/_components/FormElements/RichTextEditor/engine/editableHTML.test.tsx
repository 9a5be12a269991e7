/*
 * Checks the round trip between stored text and editor HTML. Each sample goes through
 * `toEditableHTML` and must come back from `toStoredHTML` character for character, even after a
 * second pass through `sanitizeEditable`. The editable form is also parsed into an element to show
 * that active markup is gone, and the last test feeds in markers that lack the page's secret.
 */
import { storedTexts } from 'app/testing/storedTexts';
import { expect, test } from 'vitest';
import { sanitizeEditable, toEditableHTML, toStoredHTML } from './editableHTML';

const pages = {
  'a whole document':
    '<!DOCTYPE html><html lang="en"><head><title>Tides</title><meta charset="utf-8"><link rel="stylesheet" href="/a.css"><style>body > p { color: teal; }</style></head><body class="wide" onload="if (a > b) start()"><htmlcode><p>Hi</p></htmlcode></body></html>',
  'a script that writes markup':
    '<htmlcode><script>document.write("<body><p>1 < 2 && 3</p></body>");</script><!-- end --><my-clock zone="UTC" @tick="draw">now</my-clock></htmlcode>',
  'attribute names that only the HTML parser accepts':
    '<htmlcode><p class="a" ="x"="" 1.="">Hi</p></htmlcode>',
  'an iframe with srcdoc':
    '<htmlcode><iframe srcdoc="&lt;p&gt;a&lt;/p&gt;"></iframe><svg><use href="#a"></use></svg></htmlcode>',
};

test.each(Object.entries({ ...storedTexts, ...pages }))(
  'the editor saves a stored text unchanged and runs none of its code: %s',
  (_name, source) => {
    const editable = toEditableHTML(source);
    expect(toStoredHTML(editable)).toBe(source);
    // Undo and paste run the editor's own HTML through the sanitizer again.
    expect(toStoredHTML(sanitizeEditable(editable))).toBe(source);
    const live = document.createElement('div');
    live.innerHTML = editable;
    // Kept code is percent-encoded inside `data-kept` values, so it no longer parses as elements
    // or attributes.
    expect(live.querySelector('script, form, link, meta, [onclick], [onload], [srcdoc]')).toBeNull();
  },
);

test("a text can't contain forged markers", () => {
  // Neither value starts with the random secret, so the attribute is dropped and the marker
  // element removed before anything is decoded.
  const forged =
    '<p data-kept=" onclick=%22attack()%22">a</p><kept-code data-kept="%3Cscript%3E"></kept-code>';
  expect(toStoredHTML(toEditableHTML(forged))).toBe('<p>a</p>');
});
