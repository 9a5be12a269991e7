/**
 * Creates an object without a prototype, for keys that members or administrators choose. A normal object would return
 * an inherited function for the key "constructor".
 */
export const bareRecord = <Value>(
  ...parts: (Readonly<Partial<Record<string, Value>>> | undefined)[]
): Record<string, Value> => Object.assign(Object.create(null), ...parts);
