const isPositiveInteger = (text: string) => /^\d+$/.test(text);

export const versions = {
  isPositiveInteger,
  /** 1 where the first is newer, -1 where it is older; NaN for what is no version. "1.2.0" is newer than "1.2". */
  compareVersionNumbers: (one: string, other: string) => {
    const [parts, others] = [one.split('.'), other.split('.')];
    if (![...parts, ...others].every(isPositiveInteger)) return Number.NaN;
    for (const [place, part] of parts.entries()) {
      const against = others[place];
      if (against === undefined) return 1;
      if (Number(part) !== Number(against)) return Number(part) > Number(against) ? 1 : -1;
    }
    return others.length > parts.length ? -1 : 0;
  },
};
