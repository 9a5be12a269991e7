/**
 * For records that are asked for names which members and administrators choose: every other one would answer
 * "constructor" with what it inherits.
 */
export const bareRecord = <Value>(
  ...parts: (Readonly<Partial<Record<string, Value>>> | undefined)[]
): Record<string, Value> => Object.assign(Object.create(null), ...parts);
