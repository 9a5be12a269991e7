/*
 * Puts texts that are slow to lay out through `sanitizeHTML` and measures what is left, then
 * checks that ordinary texts come out unchanged. The first table renders each result in one shared
 * element inside the document and compares a count with an upper bound. The second compares only
 * strings, so it never attaches that element.
 */
import { storedTexts } from 'app/testing/storedTexts';
import { afterEach, expect, test } from 'vitest';
import { makeSanitizer, RULES, sanitizeHTML } from './sanitizeHTML';

const page = document.createElement('main');
afterEach(() => page.remove());

const count = (selector: string) => page.querySelectorAll(selector).length;
/**
 * Reads computed styles, so inline styles and style sheets count alike. They exist only while
 * `page` is in the document, so measuring has to come after the append.
 */
const countStyled = (name: string, value: string) =>
  Array.from(page.querySelectorAll('*'), (element) =>
    getComputedStyle(element).getPropertyValue(name),
  ).filter((found) => found.includes(value)).length;
/**
 * A percentage reads back as pixels that depend on the width of the page, so there is no fixed
 * value to look for.
 */
const countPadded = () => count('*') - countStyled('padding-left', '0px');
/**
 * Leaves all tags open, so that the parser puts each one inside the one before and "end" lands in
 * the innermost.
 */
const nest = (tag: string, levels: number) => `${tag.repeat(levels)}end`;

/**
 * `limitLayout` reacts to three such elements inside each other, in texts of at least 10 elements.
 * The 12 levels below meet both conditions.
 */
const GRID = 'display:grid;padding:1%';

// 900 open tags repeated in 900 paragraphs would result in about 810,000 elements. Their
// attributes differ because the parser repeats at most three identical ones. The 20 marks before
// the "i" element and the 20 in it count as one run of 40, of which 30 stay.
test.each<[name: string, html: string, measure: () => number, most: number]>([
  ['levels', nest('<div>', 300), () => count(`main${' > *'.repeat(151)}`), 0],
  ['elements', `${'<i>a</i>'.repeat(30_000)}end`, () => count('*'), 20_000],
  [
    'elements that the browser adds for unclosed formatting',
    `<p>${Array.from({ length: 900 }, (_, index) => `<b a${index}>`).join('')}${'<p>a'.repeat(900)}end`,
    () => count('*'),
    20_000,
  ],
  [
    'columns',
    `<style>b{columns:2}</style><b style="columns:2">end</b>`,
    () => countStyled('column-count', '2'),
    0,
  ],
  [
    'long values',
    `<b style="text-shadow:${'0 0 9px red,'.repeat(900)}0 0 red">end</b>`,
    () => countStyled('text-shadow', 'px'),
    0,
  ],
  ['padded grids inside each other', nest(`<div style="${GRID}">`, 12), countPadded, 0],
  [
    'padded grids that a style sheet places inside each other',
    `<style>b:not(i){display:grid}[title="}"]{padding:1%}</style>${nest('<b title="}">', 12)}`,
    countPadded,
    0,
  ],
  [
    'padded grids without ending the style sheet',
    `<style>b{content:"\\3c padding:1%;/style>\\3c hr>"}</style>${nest(`<div style="${GRID}">`, 12)}`,
    () => count('hr'),
    0,
  ],
  [
    'padded grids without letting a style sheet out of the text',
    `<style>b{content:"padding%"}i{content:"}}}body{position:fixed}"}</style>${nest(`<div style="${GRID}">`, 12)}`,
    () => Number(getComputedStyle(document.body).position === 'fixed'),
    0,
  ],
  [
    'SVG effects',
    '<svg><filter></filter><mask></mask><clipPath></clipPath><pattern></pattern><marker></marker><text>end</text></svg>',
    () => count('svg > :not(text)'),
    0,
  ],
  [
    'spanned cells',
    `<table>${'<tr><td colspan=1000 rowspan=65534><td rowspan=0>'.repeat(30)}</table>end`,
    () => count('[colspan], [rowspan]'),
    1,
  ],
  [
    'comparisons of siblings',
    `<style>${'i~b{top:1px}'.repeat(1500)}</style>${'<b>a</b>'.repeat(3000)}end`,
    () => count('style'),
    0,
  ],
  [
    'combining marks',
    `<p>a${'\u0301'.repeat(20)}<i>${'\u0301'.repeat(20)}</i>end</p>`,
    () => page.textContent.split('\u0301').length - 1,
    30,
  ],
  [
    'combining marks without turning the text of a style sheet into elements',
    `<style>b{content:"${'\u0301'.repeat(31)}<\u0301/style><\u0301hr>"}</style><b>end</b>`,
    () => count('hr'),
    0,
  ],
])('sanitizeHTML limits %s', (_name, html, measure, most) => {
  page.innerHTML = sanitizeHTML(html);
  document.body.append(page);
  expect(page.textContent).toMatch(/end$/);
  expect(measure()).toBeLessThanOrEqual(most);
});

/**
 * Adds four levels, so 12 boxes use 48 of the 150 allowed. The relative padding stays, since no
 * element here is also a flex or grid container.
 */
const box = (content: string) =>
  `<table style="width:100%;min-width:100%;border-collapse:collapse"><tbody><tr><td colspan="2" style="padding:9px 5%">${content}</td></tr></tbody></table>`;
/**
 * Adds four levels, so 30 replies reach 120.
 */
const reply = (content: string) =>
  `<div>Yes<br><blockquote type="cite"><div>On Monday:</div><div><div style="overflow-wrap: break-word;">${content}</div></div></blockquote></div>`;
const wrap = (levels: number, around: (content: string) => string) =>
  Array.from({ length: levels }).reduce<string>((content) => around(content), 'First');

// The spreadsheet spans 900 × 8 = 7,200 of 20,000 cells. The cards have two padded flex or grid
// levels, and a third would cost them their padding.
test.each(
  Object.entries({
    ...storedTexts,
    'a newsletter': wrap(12, box),
    'a thread with 30 replies': wrap(30, reply),
    'a spreadsheet': `<table>${'<tr style="height:15.0pt;mso-height-source:auto"><td class="xl65" colspan="8" style="border:.5pt solid windowtext;white-space:nowrap">4</td></tr>'.repeat(900)}</table>`,
    cards: `<div style="display:flex;flex-wrap:wrap;gap:1rem;padding:5%">${'<div style="flex:1 1 200px;display:grid;padding:2%;box-shadow:0 0 5px #999;transform:rotate(2deg)"><div style="position:relative;height:0;padding-bottom:56.25%">a</div></div>'.repeat(12)}</div>`,
    tabs: `<style>.tabs{display:flex;padding:2%}#a:checked ~ .a{display:block}</style><div class="tabs"><input type="radio" id="a">${'<p class="a">a</p>'.repeat(20)}</div>`,
    'a drawing':
      '<svg viewBox="0 0 9 9" style="aspect-ratio:1"><path style="fill:#f00;stroke:#00f" d="M0 0h9"></path></svg>',
    accents: '<p>Tiếng Việt, עִבְרִית, العَرَبِيَّةُ, हिन्दी, ไทยที่นี่, Z̷̧̛a̴l̸g̵o̷, 👩‍👩‍👧‍👦</p>',
  }),
)('sanitizeHTML keeps an ordinary text as it is: %s', (_name, html) => {
  const withoutTargets = (text: string) => text.replaceAll(' target="_blank"', '');
  // The expected value is sanitized too, since parsing alone changes the markup, for example by
  // adding a "tbody" to the spreadsheet.
  expect(withoutTargets(sanitizeHTML(html))).toBe(withoutTargets(makeSanitizer().sanitize(html, RULES)));
});
