/*
 * Gives every member a profile, stored as one JSON object of the same { name, value } entries that
 * posts use, and sometimes pictures and a second email address. A member's place in memberIds
 * decides who leads a team, who translates and whose profile stays empty; the rest is drawn from a
 * chance created here. Inserting or reordering people therefore changes these roles.
 */
import type { Database } from '../database';
import { mentioned } from '../domains/forms/storedValues';
import { addPicture } from '../domains/members/pictures';
import { chanceFrom } from './chance';
import { drawBanner, drawn, drawPortrait } from './portraits';

/** The teams with their manager (by place in the list of people), job titles and locations. */
const TEAMS = [
  {
    department: 'Office',
    lead: 2,
    titles: ['Head of Operations', 'Bookkeeper', 'IT Support', 'People & Culture', 'Marketing'],
    places: ['North Pier'],
  },
  {
    department: 'Ferries',
    lead: 1,
    titles: ['Fleet Manager', 'Captain', 'First Mate', 'Deckhand', 'Engineer', 'Ticket Office'],
    places: ['North Pier', 'South Pier', 'MV Kittiwake', 'MV Sandpiper', 'MV Northern Diver'],
  },
  {
    department: 'Guest Houses',
    lead: 6,
    titles: ['House Manager', 'Front Desk', 'Housekeeping', 'Night Porter', 'Gardener'],
    places: ['Lantern House', 'The Gull’s Rest', 'Birch Cottage'],
  },
  {
    department: 'Boatyard',
    lead: 5,
    titles: ['Yard Foreman', 'Shipwright', 'Welder', 'Painter'],
    places: ['Boatyard'],
  },
  {
    department: 'Kitchen',
    lead: 14,
    titles: ['Head Chef', 'Sous-Chef', 'Baker', 'Galley Cook'],
    places: ['Lantern House', 'MV Kittiwake'],
  },
];

const INTERESTS = [
  'You will find me on the water whenever the wind allows it.',
  'Ask me about sourdough, knots or the best view of the harbour.',
  'New here since spring, and still lost on the lower deck.',
  'I keep the list of everything that was ever lost on board.',
  'Grew up three streets from the pier. Speaks Polish and a little Icelandic.',
];

/** The member who translates, by place in the list of people. */
const INTERPRETER = 44;
const PORTUGUESE = 'Speaks Portuguese and Spanish, and translates for guests on the phone.';

const DAY = 24 * 3600;

/**
 * Fills the profiles: job title, team, start date and contact details. A few members leave their contact details out.
 */
export function addProfiles(database: Database, memberIds: number[], today: number) {
  const chance = chanceFrom(33);
  const leads = TEAMS.map(({ lead }) => lead);
  // The lead of the first team is the manager of the other leads. With a lead of 2 this is the
  // third member.
  const chief = memberIds[leads[0] ?? 0];
  memberIds.forEach((id, index) => {
    const isLead = leads.includes(index);
    const team = TEAMS.find(({ lead }) => lead === index) ?? chance.pick(TEAMS);
    // Index 1 leads the Ferries and reports to the chief. Somebody drawn into the Ferries reports
    // to memberIds[1].
    const manager = isLead ? chief : memberIds[team.lead];
    // The first title belongs to the lead alone; the others are drawn from the rest of the list.
    const [leadsTeam = '', ...titles] = team.titles;
    const biography = () => {
      // The draw gives false or a sentence, and false travels through to the filter below. The
      // interpreter goes through the same draw, although the result is then replaced.
      const interest = chance.happens(0.4) && chance.pick(INTERESTS);
      const about = index === INTERPRETER ? PORTUGUESE : interest;
      return about && `<p>${about}</p>`;
    };
    const phone = () => `+44 1632 960${String(chance.number(100, 999))}`;
    // False means that the field is left out. That covers a missing mobile number or biography,
    // the chief, who would otherwise be their own manager, and everybody who is no first aider.
    const values = {
      job_title: isLead ? leadsTeam : chance.pick(titles),
      department: team.department,
      office_number: phone(),
      mobile_number: chance.happens(0.6) && phone(),
      biography: biography(),
      start_date: today - chance.number(20, 6000) * DAY,
      manager: manager !== id && [mentioned({ database }, `users-${manager}`)],
      home_base: database.all('SELECT name, value FROM data_sets WHERE name = ?', chance.pick(team.places)),
      first_aider: chance.happens(0.15),
    };
    const fields = Object.entries(values)
      .filter(([, value]) => value !== false)
      .map(([name, value]) => [name, { name, value }]);

    // The share is the probability of having a picture at all. Without one the column becomes
    // null, and nothing is drawn or stored.
    const picture = (draw: typeof drawPortrait, share: number) =>
      chance.happens(share) ? addPicture(database, drawn(draw(chance))) : null;
    // Applies to the places 15, 31, 47 and so on. Only the fields are emptied; such members can
    // still have pictures and a private address.
    const isSparse = index % 16 === 15;
    database.run(
      'UPDATE members SET fields = ?, avatar_src = ?, background_url = ? WHERE id = ?',
      isSparse ? '{}' : JSON.stringify(Object.fromEntries(fields)),
      picture(drawPortrait, 0.8),
      picture(drawBanner, 0.5),
      id,
    );
    if (chance.happens(0.2)) addPrivateAddress(database, id, index);
  });
}

/** Every second email address is still unconfirmed. */
function addPrivateAddress(database: Database, memberId: number, index: number) {
  // An odd index gives a valid address, an even one an unconfirmed address. The username is read
  // from the member's own row, so an unknown id inserts nothing.
  database.run(
    `INSERT INTO member_emails (member_id, address, valid)
     SELECT id, username || '@home.example', ? FROM members WHERE id = ?`,
    index % 2,
    memberId,
  );
}
