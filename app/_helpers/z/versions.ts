const isPositiveInteger = (text: string) => /^\d+$/.test(text);

export const versions = {
  isPositiveInteger,
  /** Returns 1 if the first version is newer, -1 if it is older, NaN if one is invalid. "1.2.0" is newer than "1.2". */
  compareVersionNumbers: (one: string, other: string) => {
    const [parts, others] = [one.split('.'), other.split('.')];
    if (![...parts, ...others].every(isPositiveInteger)) return Number.NaN;
    for (const [index, part] of parts.entries()) {
      const against = others[index];
      if (against === undefined) return 1;
      if (Number(part) !== Number(against)) return Number(part) > Number(against) ? 1 : -1;
    }
    return others.length > parts.length ? -1 : 0;
  },
};
