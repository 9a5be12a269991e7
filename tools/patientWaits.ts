import { vi } from 'vitest';

const PATIENCE = { timeout: 15_000 };

// Raises the default timeout of one second, which is too short on a busy machine. `expect.poll` has its own setting.
const { waitFor, waitUntil } = vi;
vi.waitFor = (callback, options = PATIENCE) => waitFor(callback, options);
vi.waitUntil = (callback, options = PATIENCE) => waitUntil(callback, options);
