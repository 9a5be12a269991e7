/**
 * Measures what the production build costs a member: `npm run bench`. Each module of `tools/bench` measures one thing
 * and has its limits; `npm run bench loading` runs only that one. `npm run bench -- --against REVISION` alternates
 * between this client and that revision's, with the same sample data, and compares them.
 */
import { parseArgs } from 'node:util';
import { median } from 'es-toolkit';
import { build } from 'vite';
import { calendar } from './bench/calendar';
import { chat } from './bench/chat';
import { commentThread } from './bench/commentThread';
import { company } from './bench/company';
import { dashboards } from './bench/dashboards';
import { feed } from './bench/feed';
import { loading } from './bench/loading';
import { longList } from './bench/longList';
import type { Measure, Measurement } from './bench/measurement';
import { openingPages } from './bench/openingPages';
import { benchPlatform } from './bench/platform';
import { postCache } from './bench/postCache';
import { buildRevision } from './bench/revision';
import { rooms } from './bench/rooms';
import { search } from './bench/search';
import { typing } from './bench/typing';
import { readYardstick, type Speed } from './bench/yardstick';

const MEASURES = {
  calendar,
  chat,
  commentThread,
  company,
  dashboards,
  feed,
  loading,
  longList,
  openingPages,
  postCache,
  rooms,
  search,
  typing,
};

/** How often each of two revisions is measured. The median counts. */
const TURNS = 3;

/** Runs a measurement with the client built in `folder` and its own sample organization. */
async function run(measure: Measure, folder: string, speed: Speed) {
  const platform = await benchPlatform(folder, speed);
  try {
    return await measure(platform);
  } finally {
    await platform.close();
  }
}

async function readSpeed() {
  const speed = await readYardstick();
  console.log(`\nyardstick ${speed.yardstick.toFixed(2)}`);
  return speed;
}

async function check(measure: Measure) {
  for (const { name, value, unit, limit } of await run(measure, '.', await readSpeed())) {
    const verdict = value <= limit ? 'ok      ' : 'TOO MUCH';
    console.log(`${verdict}  ${name.padEnd(50)} ${value.toFixed(0).padStart(6)} ${unit} (at most ${limit})`);
  }
}

async function compare(measure: Measure, otherFolder: string) {
  const turns: { before: Measurement[]; now: Measurement[] }[] = [];
  for (let turn = 0; turn < TURNS; turn++) {
    const speed = await readSpeed();
    turns.push({ before: await run(measure, otherFolder, speed), now: await run(measure, '.', speed) });
  }
  const [{ now: figures = [] } = {}] = turns;
  for (const [index, { name, unit }] of figures.entries()) {
    const middle = (key: 'before' | 'now') =>
      median(turns.map((turn) => turn[key][index]?.value ?? Number.NaN));
    const [before, now] = [middle('before'), middle('now')];
    const figure = (value: number) => `${value.toFixed(0).padStart(6)} ${unit}`;
    console.log(`${name.padEnd(50)} ${figure(before)} → ${figure(now)}   × ${(now / before).toFixed(2)}`);
  }
}

const {
  values: { against },
  positionals: wanted,
} = parseArgs({ options: { against: { type: 'string' } }, allowPositionals: true });

await build({ logLevel: 'error' });
const otherFolder = against && buildRevision(against);
for (const [key, measure] of Object.entries(MEASURES)) {
  if (wanted.length > 0 && !wanted.includes(key)) continue;
  if (otherFolder) {
    // The other revision may lack a feature that is measured.
    await compare(measure, otherFolder).catch((error) => console.log(`${key} can't be compared: ${error}`));
  } else await check(measure);
}
