import { createHash, randomBytes } from 'node:crypto';

/** What only its holder can know: the keys of a session, the token in a mail. */
export const makeSecret = () => randomBytes(24).toString('hex');

/** A secret as it is stored, so that a copy of the database opens nothing. */
export const hashOf = (secret: string) => createHash('sha256').update(secret).digest('hex');
