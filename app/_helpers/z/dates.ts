/**
 * Converts between Unix seconds and date texts. Formatting reads UTC fields, while parsing a slash
 * date and finding the start of the day use the device's local midnight.
 */
const monthNames = 'Jan,Feb,Mar,Apr,May,June,July,Aug,Sept,Oct,Nov,Dec'.split(',');

const utc = (seconds: number) => new Date(seconds * 1000);
const slashDate = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/;

let startOfDay: number | undefined;

/** Date formats of legacy code. Times are in seconds since 1970; a missing time returns ''. */
export const dates = {
  tzAbbr: (date = new Date()) => {
    const text = date.toString();
    // Takes the capitals of the name in parentheses: "(Central European Time)" gives "CET".
    // Without such a name, it takes capitals directly before the year, as in "EST 2021".
    return /\(.+\)$/.exec(text)?.[0].match(/[A-Z]/g)?.join('') ?? /([A-Z]+) \d{4}/.exec(text)?.[1] ?? null;
  },
  unixDateToISODate: (seconds?: number) => (seconds ? utc(seconds).toISOString().slice(0, 10) : ''),
  unixDateToSlashDate: (seconds?: number) => {
    // 0 counts as missing too, so 1 January 1970 at midnight gives ''.
    if (!seconds) return '';
    const date = utc(seconds);
    return [date.getUTCMonth() + 1, date.getUTCDate(), date.getUTCFullYear()].join('/');
  },
  unixDateToAbrDate: (seconds?: number, withYear = false) => {
    if (!seconds) return '';
    const date = utc(seconds);
    const day = `${monthNames[date.getUTCMonth()]} ${date.getUTCDate()}`;
    return withYear ? `${day}, ${date.getUTCFullYear()}` : day;
  },
  /** Computed on the first call and kept after that. */
  unixStartOfDayTimestamp: () => {
    startOfDay ??= new Date().setHours(0, 0, 0, 0) / 1000;
    return startOfDay;
  },
  slashDateToUnixDate: (text: string) => {
    const [, month, day, year] = slashDate.exec(text) ?? [];
    // `Date` counts months from 0, so "3/15/2021" passes 2 for March. Text that doesn't match
    // leaves `year` undefined.
    return year ? new Date(Number(year), Number(month) - 1, Number(day)).getTime() / 1000 : '';
  },
  /** Converts "3/15/2021" to "2021-03-15". Returns false for anything else. */
  niceDate: (text: string) => {
    const [, month = '', day = '', year] = slashDate.exec(text) ?? [];
    if (year) return [year, month.padStart(2, '0'), day.padStart(2, '0')].join('-');
    // Text already in year-month-day order is returned without padding: "2021-3-5" stays as it is.
    return /^\d{4}-\d{1,2}-\d{1,2}$/.test(text) && text;
  },
};
