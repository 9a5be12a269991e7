import type { Chance } from './chance';

const PLACES = [
  'the north pier',
  'the south pier',
  'the boatyard',
  'Lantern House',
  'the Gull’s Rest',
  'the galley',
  'the ticket office',
  'the chandlery',
  'Birch Cottage',
  'the night ferry',
];
const THINGS = [
  'the new boarding lane',
  'the winter timetable',
  'the spare life jackets',
  'the breakfast rota',
  'the card readers',
  'the linen delivery',
  'the fog signal',
  'the crew lockers',
  'the guest survey',
  'the tide board',
  'the staff canteen menu',
  'the radio check',
];
const DAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'this weekend', 'next week'];

const TITLES = [
  'Changes to {thing} from {day}',
  'Who can help at {place} on {day}?',
  'Thank you to everyone at {place}',
  'Reminder: {thing}',
  'What we learned about {thing}',
  'Photos from {place}',
  'Question about {thing}',
  '{place}: closed for repairs {day}',
  'A small win at {place}',
  'Please read before {day}: {thing}',
];
const SENTENCES = [
  'We looked at {thing} again and it works better when two people share it.',
  'If you are at {place} {day}, please say hello to the new colleagues.',
  'The old arrangement stays in place until everyone has had a turn.',
  'Guests have asked about {thing} more than once, so we put a sign up at {place}.',
  'Bring a torch and warm gloves; the wind picks up after four.',
  'Nothing changes for the evening shift.',
  'Let me know here if {day} does not work for you.',
  'I have added the details to the folder, and the keys are at {place}.',
  'Thanks to the crew who stayed late to sort out {thing}.',
  'We will try it for a month and then decide together.',
];
const REPLIES = [
  'Works for me.',
  'Thanks, that helps a lot!',
  'I can take {day}.',
  'Could we move it to {day}?',
  'Has anyone told {place} yet?',
  'Great news 🎉',
  'I will bring it up in the crew meeting.',
  'Done, see you there.',
  'Is {thing} included as well?',
  'Sorry, I missed this. Is there still time?',
  'Well done, all of you.',
  'We had the same at {place} last year; happy to show you what we did.',
];

export function wordsBy(chance: Chance) {
  const fill = (pattern: string) => {
    const text = pattern
      .replace('{thing}', () => chance.pick(THINGS))
      .replace('{place}', () => chance.pick(PLACES))
      .replace('{day}', () => chance.pick(DAYS));
    return text.charAt(0).toUpperCase() + text.slice(1);
  };
  const sentences = (count: number) =>
    Array.from({ length: count }, () => fill(chance.pick(SENTENCES))).join(' ');
  return {
    title: () => fill(chance.pick(TITLES)),
    body: () =>
      Array.from({ length: chance.number(1, 4) }, () => `<p>${sentences(chance.number(2, 4))}</p>`).join(''),
    reply: () => `<p>${fill(chance.pick(REPLIES))}</p>`,
  };
}
