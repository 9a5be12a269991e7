/*
 * Fills the members from a list of names and returns their ids in the order of that list. The
 * username, alias and email address derive from the first name, and the position decides who is
 * external. Administrator levels are looked up by the derived username, so a changed first name
 * can also change somebody's rights.
 */
import type { Database } from '../database';
import { hashPassword } from '../domains/members/sessions';

/** The password of every member of the sample organization. */
export const SAMPLE_PASSWORD = 'welcome aboard';

/**
 * The members to sign in as: a plain member, a room administrator, the app's administrator and the platform's
 * support.
 */
export const SAMPLE_SIGN_INS = [
  { username: 'ines', role: 'member' },
  { username: 'tomas', role: 'member, administers some rooms' },
  { username: 'greta', role: 'administrator' },
  { username: 'support', role: 'super administrator' },
  { username: 'oskar', role: 'member, signs in at an outside provider' },
  { username: 'deskhelper', role: 'the maker’s support, who hides and restyles parts of the app' },
] as const;

/**
 * First names must still differ once accents are gone, since they become usernames. Add new names
 * at the end, because inserting one earlier shifts who is external.
 */
const NAMES = [
  'Ines Moreau',
  'Tomas Lindqvist',
  'Greta Halloran',
  'Support Desk',
  'Adaeze Okafor',
  'Bram de Wit',
  'Chiara Fontana',
  'Dmitri Sokolov',
  'Elif Yilmaz',
  'Finn Gallagher',
  'Hana Kobayashi',
  'Ibrahim Haddad',
  'Jolanta Nowak',
  'Kwame Mensah',
  'Lucía Herrera',
  'Mateus Carvalho',
  'Nadia Petrova',
  'Oskar Nyström',
  'Priya Raman',
  'Quentin Leroy',
  'Rosalind Achebe',
  'Samuel Oyelaran',
  'Theodora Vlachou',
  'Umar Farouk',
  'Vera Jankovic',
  'Wei Zhang',
  'Ximena Duarte',
  'Yusuf Demir',
  'Zofia Wisniewska',
  'Aroha Tamihana',
  'Benedikt Schreiber',
  'Carmen Iglesias',
  'Declan Burke',
  'Esther Abiodun',
  'Farah Rahimi',
  'Gustav Holm',
  'Henrietta Quaye',
  'Ivo Marinov',
  'Jasmine Kaur',
  'Kaito Mori',
  'Leila Bensalem',
  'Magnus Eide',
  'Noor van Dijk',
  'Olivia Brandt',
  'Pedro Salgado',
  'Ruth Feldman',
  'Sofia Andersson',
  'Tariq Aziz',
  'Ursula Baumann',
  'Viktor Hrubý',
  'Winnie Otieno',
  'Xavier Dupont',
  'Yara Nasser',
  'Zachary Flint',
  'Anouk Visser',
  'Babak Tehrani',
  'Celeste Marchetti',
  'Dagny Solberg',
  'Emeka Nwosu',
  'Fiona MacLeod',
  'Giorgos Pappas',
  'שירה לוי',
  'Maximiliana Featherstonehaugh-Brackenbury',
  'Li Na',
];

/**
 * Whoever isn't listed here gets the level `none`.
 */
const ADMIN_LEVELS: Record<string, string> = { greta: 'app', support: 'super', ruth: 'team' };

export function addPeople(database: Database) {
  // Hashed once, before the loop, so that all rows share one hash instead of computing it for each
  // member.
  const password = hashPassword(SAMPLE_PASSWORD);
  return NAMES.map((name, index) => {
    // Everything after the first word is the last name, so `de Wit` stays together.
    const [firstName = '', ...lastNames] = name.split(' ');
    // NFD splits an accented letter into the letter and its mark, and the pattern then drops the
    // mark: `Lucía` gives `lucia`. Without the split, the whole letter would go and leave `luca`.
    const latin = firstName
      .normalize('NFD')
      .replace(/[^a-z]/gi, '')
      .toLowerCase();
    // A first name in another script leaves nothing, so the position takes its place: the Hebrew
    // name at index 61 becomes `member61`.
    const username = latin || `member${index}`;
    // The last value marks every twentieth name as external, which here means the indexes 19, 39
    // and 59.
    return database.run(
      `INSERT INTO members
         (username, email, password, display_name, first_name, last_name, alias, admin_level, external)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?)`,
      username,
      `${username}@harbourpine.example`,
      password,
      name,
      firstName,
      lastNames.join(' '),
      username,
      ADMIN_LEVELS[username] ?? 'none',
      index % 20 === 19 ? 1 : 0,
    );
  });
}
