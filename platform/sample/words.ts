import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Chance } from './chance';

export interface Colleague {
  id: number;
  alias: string;
  name: string;
}

export interface Story {
  title: string;
  sentences: string[];
  tags: string[];
}

/** A story as one colleague tells it. */
export interface Text {
  title: string;
  body: string;
  tags: string[];
  mentions: { user_id: number; alias: string }[];
}

const MONTHS = ['January', 'March', 'April', 'May', 'June', 'August', 'October', 'November'];
const DAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const TIMES = ['6:40', '7:15', '8:30', '10:05', '12:00', '14:20', '16:45', '18:10', '21:30'];
const VESSELS = ['the Kittiwake', 'the Sandpiper', 'the Northern Diver', 'the Old Marie'];
const PLACES = [
  'Lantern House',
  'the Gull’s Rest',
  'Birch Cottage',
  'the ticket office',
  'the chandlery',
  'the galley',
];
const HOUSES = ['Lantern House', 'the Gull’s Rest', 'Birch Cottage'];
const THINGS = [
  'the card readers',
  'the spare life jackets',
  'the linen delivery',
  'the crew lockers',
  'the tide board',
];

const REPLIES = [
  'Works for me.',
  'Thanks, that helps a lot!',
  'Has anybody told the evening shift yet?',
  'Great 🎉',
  'I will bring it up in the crew meeting.',
  'Done, see you there.',
  'Sorry, I missed this. Is there still time?',
  'Well done, all of you.',
  'We had the same last year; happy to show you what we did.',
  'Count me in.',
  'Could we do this a day later?',
  'My shift ends at {time}, I can come by after that.',
  'I asked at {place}, they say yes.',
  'I have read this three times now and I still like it.',
  'Not sure. Last time it took us the whole of {day}, and we were six. But if @ helps, I am in.',
  '👍',
  'Who has the key?',
  'Merci beaucoup, c’est parfait.',
  'תודה רבה!',
];

const ANSWERS = [
  'Yes, exactly.',
  'I can ask @.',
  'Good point, I had not thought of that.',
  'It is in the drawer below the till.',
  'No, that was {day}.',
  'Ha! 😄',
  'Then let us do it.',
  'I would rather wait until {month}.',
  'Thank you!',
  'Same here.',
];

/** Reads the stories that stand in `stories.txt`, by room. */
export function readStories(): Record<string, Story[]> {
  const text = readFileSync(join(import.meta.dirname, 'stories.txt'), 'utf8');
  const rooms = text.split(/^== /m).slice(1);
  return Object.fromEntries(
    rooms.map((room) => {
      const [name = '', ...lines] = room.trim().split('\n');
      const stories: Story[] = [];
      for (const line of lines) {
        const story = stories.at(-1);
        if (line.startsWith('- #')) story?.tags.push(line.slice(3));
        else if (line.startsWith('- ')) story?.sentences.push(line.slice(2));
        else stories.push({ title: line, sentences: [], tags: [] });
      }
      return [name, stories];
    }),
  );
}

export function wordsBy(chance: Chance) {
  /** Fills in the words in braces, the same ones as long as it is used. */
  function filler(colleagues: readonly Colleague[]) {
    const words: Record<string, string> = {
      month: chance.pick(MONTHS),
      day: chance.pick(DAYS),
      time: chance.pick(TIMES),
      vessel: chance.pick(VESSELS),
      place: chance.pick(PLACES),
      house: chance.pick(HOUSES),
      thing: chance.pick(THINGS),
      number: String(chance.number(3, 38)),
    };
    const colleague = chance.pick(colleagues);
    const fill = (text: string) =>
      text.replace(/\{(\w+)\}/g, (_, name: string) => {
        const word = words[name.toLowerCase()] ?? '';
        return /^[A-Z]/.test(name) ? word.charAt(0).toUpperCase() + word.slice(1) : word;
      });
    const mention = `<span class="fr-deletable fr-tribute">@${colleague.alias}</span>`;
    return { colleague, fill, fillHtml: (text: string) => fill(text).replace('@', mention) };
  }

  return {
    tell({ title, sentences, tags }: Story, colleagues: readonly Colleague[]): Text {
      const { colleague, fill, fillHtml } = filler(colleagues);
      const told = sentences.filter((_, place) => place === 0 || chance.happens(0.75));
      const split = told.length > 2 ? chance.number(1, told.length) : told.length;
      const paragraphs = [told.slice(0, split), told.slice(split)].filter((part) => part.length > 0);
      return {
        title: fill(title),
        body: paragraphs.map((part) => `<p>${fillHtml(part.join(' '))}</p>`).join(''),
        tags,
        mentions: told.join().includes('@') ? [{ user_id: colleague.id, alias: colleague.alias }] : [],
      };
    },
    /** What somebody writes below a post, or below another comment. */
    comment(colleagues: readonly Colleague[], isAnswer: boolean) {
      return `<p>${filler(colleagues).fillHtml(chance.pick(isAnswer ? ANSWERS : REPLIES))}</p>`;
    },
  };
}
