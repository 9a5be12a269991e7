/*
 * Draws SVG pictures as strings: portraits and banners from random draws, room icons from an
 * icon's path and a position. Nothing but the draws varies a portrait or a banner, so the same
 * draws give the same picture. The drawing functions return bare markup, and `drawn` turns such a
 * string into a content type with bytes.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import type { Chance } from './chance';

const GROUNDS = ['#cfe3e6', '#f6d9c2', '#dcd6ec', '#d5e5cf', '#f3dfe5', '#f7e6b5', '#c9d8ee'];
const SKINS = ['#f5d0b5', '#e9b995', '#cf9668', '#a66f47', '#7a4a2c', '#5b3620'];
const HAIRS = ['#2b2320', '#4e3425', '#7b4a24', '#b5793a', '#d8b063', '#8f8f93', '#93391f'];
const SHIRTS = ['#1f6f78', '#b5483a', '#3b4a6b', '#d89b2b', '#5a7d4f', '#7c5a8c', '#f0efe9'];

const SIGNS = ['#1f6f78', '#3b4a6b', '#b5483a', '#5a7d4f', '#7c5a8c'];

/** For each haircut, the shape behind the head and the one on top of it. */
const HAIRCUTS = [
  ['', 'M46 72c0-28 15-40 34-40s34 12 34 40c-4-14-12-20-20-22-12 4-34 4-44 12-2 3-3 6-4 10z'],
  [
    'M42 78c0-32 17-48 38-48s38 16 38 48v46H42z',
    'M48 76c2-18 12-26 32-28 18 2 28 10 32 28 2-30-14-44-32-44S46 46 48 76z',
  ],
  [
    'M80 6a16 16 0 1 1 0 32 16 16 0 0 1 0-32z',
    'M46 74c0-28 15-42 34-42s34 14 34 42c-6-16-18-22-34-22s-28 6-34 22z',
  ],
  [
    'M80 22c26 0 44 18 42 44-1 14-8 24-14 28H52c-6-4-13-14-14-28-2-26 16-44 42-44z',
    'M48 66c4-10 14-16 32-16s28 6 32 16c0-24-14-36-32-36S48 42 48 66z',
  ],
  ['', ''],
] as const;

/** Draws a portrait, so that the sample organization has faces without using photos of real people. */
export function drawPortrait(chance: Chance) {
  // Skin and hair are picked once and kept, because several shapes below share each color.
  const skin = chance.pick(SKINS);
  const hair = chance.pick(HAIRS);
  const [behind, over] = chance.pick(HAIRCUTS);
  // Beards go only with the two haircuts that have nothing behind the head. If the five are picked
  // evenly, that makes 2/5 × 0.4, or 16 in 100 portraits. For the other haircuts `happens` isn't
  // called at all, so the number of draws differs between portraits.
  const isBearded = behind === '' && chance.happens(0.4);
  const hasGlasses = chance.happens(0.3);
  // SVG paints in document order, so the order of the parts is their depth: back hair, shirt,
  // neck, head, beard, top hair, eyes, mouth and glasses.
  const parts = [
    `<path fill="${chance.pick(GROUNDS)}" d="M0 0h160v160H0z"/>`,
    behind && `<path fill="${hair}" d="${behind}"/>`,
    `<path fill="${chance.pick(SHIRTS)}" d="M16 160c2-30 24-42 46-44h36c22 2 44 14 46 44z"/>`,
    `<path fill="${skin}" d="M66 96h28v24c-6 10-22 10-28 0z"/>`,
    `<ellipse fill="${skin}" cx="80" cy="74" rx="31" ry="36"/>`,
    isBearded &&
      `<path fill="${hair}" d="M49 76c2 28 14 40 31 40s29-12 31-40c-6 12-12 16-31 16s-25-4-31-16z"/>`,
    over && `<path fill="${hair}" d="${over}"/>`,
    '<g fill="#2b2320"><circle cx="68" cy="74" r="3"/><circle cx="92" cy="74" r="3"/></g>',
    `<path fill="none" stroke="${isBearded ? '#f4e4da' : '#8a3b32'}" stroke-width="3" stroke-linecap="round" d="M70 93q10 8 20 0"/>`,
    hasGlasses &&
      '<g fill="none" stroke="#3a3a42" stroke-width="2.5"><circle cx="68" cy="74" r="9"/><circle cx="92" cy="74" r="9"/><path d="M77 74h6"/></g>',
  ];
  // Parts that don't apply are false or empty. Without the filter, `join` would write the word
  // `false` into the markup.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 160" width="160" height="160">${parts.filter(Boolean).join('')}</svg>`;
}

/** Draws a room's picture: a white icon on a colored background. */
export function drawIcon({ icon: [width, height, , , path] }: IconDefinition, index: number) {
  // Colors repeat after five, so index 7 gets the third one. Half the icon's size is taken from
  // 600, the middle of the square: an icon of 512 by 512 moves by 344 both ways and is centered
  // without scaling.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1200 1200" width="160" height="160">
    <path fill="${SIGNS[index % SIGNS.length]}" d="M0 0h1200v1200H0z"/>
    <path fill="#fff" transform="translate(${600 - width / 2} ${600 - height / 2})" d="${path}"/></svg>`;
}

/** Wraps an SVG drawing as a picture that the platform can store. */
export function drawn(drawing: string) {
  return { type: 'image/svg+xml', content: Buffer.from(drawing) };
}

/** Draws a coastline for the banner of a profile. */
export function drawBanner(chance: Chance) {
  // Picked as a set of three, so that sky, sea and land suit each other.
  const [sky, sea, land] = chance.pick([
    ['#f6c9a0', '#3f7f8c', '#2c4a52'],
    ['#bfdcea', '#2f6f94', '#47694a'],
    ['#3a3f66', '#1f2747', '#101528'],
  ]);
  const sunX = chance.number(200, 1000);
  // The sea comes last and covers the foot of the land. The drawn number lifts the first hill: 90
  // puts the control point of its curve at 170 − 90 = 80. The minus sign before it also separates
  // the two coordinates.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1200 260" width="1200" height="260">
    <path fill="${sky}" d="M0 0h1200v260H0z"/><circle fill="#fff3d6" cx="${sunX}" cy="90" r="34"/>
    <path fill="${land}" d="M0 170q180-${chance.number(50, 130)} 420-20t420-30 360 20v120H0z"/>
    <path fill="${sea}" d="M0 180q300-16 600 0t600 0v80H0z"/></svg>`;
}
