/**
 * Prints what the production build costs a member: `npm run bench`. Each module of `tools/bench` measures one thing
 * and tells what is to be reached; `npm run bench loading` runs only that one.
 */
import { build } from 'vite';
import { calendar } from './bench/calendar';
import { chat } from './bench/chat';
import { commentThread } from './bench/commentThread';
import { dashboards } from './bench/dashboards';
import { feed } from './bench/feed';
import { loading } from './bench/loading';
import { longList } from './bench/longList';
import { openingPages } from './bench/openingPages';
import { benchPlatform } from './bench/platform';
import { postCache } from './bench/postCache';
import { rooms } from './bench/rooms';
import { search } from './bench/search';
import { typing } from './bench/typing';

const MEASURES = {
  calendar,
  chat,
  commentThread,
  feed,
  loading,
  longList,
  openingPages,
  postCache,
  rooms,
  search,
  typing,
  // Last, since it fills the organisation with learners.
  dashboards,
};

await build({ logLevel: 'error' });
const platform = await benchPlatform();
const wanted = process.argv.slice(2);
for (const [key, measure] of Object.entries(MEASURES)) {
  if (wanted.length > 0 && !wanted.includes(key)) continue;
  for (const { name, value, unit, limit } of await measure(platform)) {
    const verdict = value <= limit ? 'ok      ' : 'TOO MUCH';
    console.log(`${verdict}  ${name.padEnd(50)} ${value.toFixed(0).padStart(6)} ${unit} (at most ${limit})`);
  }
}
await platform.close();
