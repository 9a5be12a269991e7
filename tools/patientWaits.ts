import { vi } from 'vitest';

const PATIENCE = { timeout: 15_000 };

// Like `expect.poll`, which the settings make patient; a second is too short on a machine that does other work too.
const { waitFor, waitUntil } = vi;
vi.waitFor = (callback, options = PATIENCE) => waitFor(callback, options);
vi.waitUntil = (callback, options = PATIENCE) => waitUntil(callback, options);
