import { createHash, randomBytes } from 'node:crypto';

/** Creates a secret: a session key or the token in an email. */
export const makeSecret = () => randomBytes(24).toString('hex');

/** Secrets are stored as hashes, so that a copy of the database gives no access. */
export const hashOf = (secret: string) => createHash('sha256').update(secret).digest('hex');
