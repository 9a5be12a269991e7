import { vi } from 'vitest';

const TIMEOUT = { timeout: 15_000 };

// Raises the default timeout of one second, which is too short on a busy machine. `expect.poll` has its own setting.
const { waitFor, waitUntil } = vi;
vi.waitFor = (callback, options = TIMEOUT) => waitFor(callback, options);
vi.waitUntil = (callback, options = TIMEOUT) => waitUntil(callback, options);
