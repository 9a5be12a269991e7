/*
 * Turns templates from text files into the texts of sample posts and comments. readStories parses
 * a file into stories grouped by heading, and makeStories returns functions that fill such
 * templates for a given time and group of colleagues. Both of these go through filler, which
 * settles one colleague and one set of words for each text. The picks come from the chance object
 * that the caller passes in, so the order of calls matters wherever its results depend on order.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Chance } from './chance';

export interface Colleague {
  id: number;
  alias: string;
  name: string;
}

export interface Story {
  /**
   * Title and sentences are templates: they may hold placeholders such as {vessel}, and an @ in a
   * sentence marks where a mention goes.
   */
  title: string;
  sentences: string[];
  tags: string[];
  picture?: { file: string; note: string };
}

/** A story or comment. */
export interface Text {
  title: string;
  /**
   * HTML with one p element for each paragraph, whereas the title is plain text.
   */
  body: string;
  tags: string[];
  mentions: { user_id: number; alias: string }[];
}

/**
 * In seconds, like the times that callers pass in.
 */
const DAY = 24 * 3600;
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

/** Reads the stories or comments of a file, grouped by the heading above them. */
export function readStories(file: 'comments.txt' | 'stories.txt'): Record<string, Story[]> {
  const text = readFileSync(join(import.meta.dirname, file), 'utf8');
  // Whatever stands before the first heading is dropped.
  const sections = text.split(/^== /m).slice(1);
  return Object.fromEntries(
    sections.flatMap((section) => {
      const [names = '', ...lines] = section.trim().split('\n');
      const stories: Story[] = [];
      for (const line of lines) {
        const story = stories.at(-1);
        // A line without "- " starts a story, and the marked lines below belong to it: "- #boats"
        // adds the tag "boats", "- !pier.jpg At dusk" sets the picture, and others are sentences.
        // Marked lines above the first title are ignored.
        if (!line.startsWith('- ')) stories.push({ title: line, sentences: [], tags: [] });
        else if (line[2] === '#') story?.tags.push(line.slice(3));
        else if (line[2] === '!' && story) story.picture = readPicture(line.slice(3));
        else story?.sentences.push(line.slice(2));
      }
      // The heading "a / b" files one and the same array under both "a" and "b", so changing one
      // changes the other.
      return names.split(' / ').map((name) => [name, stories]);
    }),
  );
}

function readPicture(line: string) {
  // The file name ends at the first space, so it can't contain one itself.
  const [file = '', ...note] = line.split(' ');
  return { file, note: note.join(' ') };
}

// Created once: creating a formatter takes much longer than using it.
const MONTH = new Intl.DateTimeFormat('en', { month: 'long', timeZone: 'UTC' });
const WEEKDAY = new Intl.DateTimeFormat('en', { weekday: 'long', timeZone: 'UTC' });

const nameOf = (part: Intl.DateTimeFormat, time: number) => part.format(time * 1000);

export function makeStories(chance: Chance) {
  /** Returns a function that replaces the placeholders in braces, with the same words each time it is called. */
  function filler(colleagues: readonly Colleague[], time: number) {
    // Left out of the choices for {day}. DAYS has no Sunday, so on a Sunday all six remain.
    const today = nameOf(WEEKDAY, time);
    const words: Record<string, string> = {
      lastMonth: nameOf(MONTH, time - 30 * DAY),
      month: nameOf(MONTH, time),
      nextMonth: nameOf(MONTH, time + 30 * DAY),
      day: chance.pick(DAYS.filter((day) => day !== today)),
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
        // {place} is found directly. {Place} has no entry, so "place" is looked up and its words
        // get a capital: "the galley" becomes "The galley". An unknown name leaves nothing.
        const word = words[name] ?? words[name.charAt(0).toLowerCase() + name.slice(1)] ?? '';
        return words[name] ? word : word.charAt(0).toUpperCase() + word.slice(1);
      });
    const mention = `<span class="fr-deletable fr-tribute">@${colleague.alias}</span>`;
    return { colleague, fill, fillHtml: (text: string) => fill(text).replace('@', mention) };
  }

  return {
    tell({ title, sentences, tags }: Story, colleagues: readonly Colleague[], time: number): Text {
      const { colleague, fill, fillHtml } = filler(colleagues, time);
      // The first sentence always stays, so that the later ones have their beginning.
      const told = sentences.filter((_, index) => index === 0 || chance.happens(0.75));
      // Up to two sentences stay in one paragraph. Five sentences with a split of 2 give
      // paragraphs of two and three; a split at the very end leaves an empty second part, which
      // the filter below removes.
      const split = told.length > 2 ? chance.number(1, told.length) : told.length;
      const paragraphs = [told.slice(0, split), told.slice(split)].filter((part) => part.length > 0);
      return {
        title: fill(title),
        body: paragraphs.map((part) => `<p>${fillHtml(part.join(' '))}</p>`).join(''),
        tags,
        mentions: told.join().includes('@') ? [{ user_id: colleague.id, alias: colleague.alias }] : [],
      };
    },
    comment: (text: string, colleagues: readonly Colleague[], time: number) =>
      `<p>${filler(colleagues, time).fillHtml(text)}</p>`,
  };
}
