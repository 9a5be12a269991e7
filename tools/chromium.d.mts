/**
 * Types the browser launch options, whose path may be missing.
 */
export const CHROMIUM: { executablePath?: string; args: string[] };
