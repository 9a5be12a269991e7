/*
 * Checks the rows made from a profile report, and then the XML of a workbook after unzipping it,
 * so the second test covers the file as it is really written.
 */
import { strFromU8, unzipSync } from 'fflate';
import { expect, test } from 'vitest';
import { parsePostsData, parseRoomsData } from './constructProfileXLS';
import { makeWorkbook } from './makeWorkbook';

test("the spreadsheet has the report's room names, and empty cells for events without a date", () => {
  // The first room has just the older field, the second has both, where name must win.
  const rooms = [
    { loop_id: 7, loop_name: 'Old name' },
    { loop_id: 8, name: 'New name', loop_name: 'Old name' },
  ];
  expect(parseRoomsData(rooms)).toEqual([
    [7, 'Old name'],
    [8, 'New name'],
  ]);
  // Months count from 0, so 2 is March. The time is built in the local zone, and formatting must
  // use that zone too: late in the evening, a conversion to UTC would give the next day in zones
  // west of it.
  const start_datetime = new Date(2027, 2, 9, 23).getTime() / 1000;
  const event = { title: 'Regatta', post_id: 1, loop_id: 7, loop_name: 'Pier' };
  expect(parsePostsData([{ ...event, start_datetime }, event]).map(([, date]) => date)).toEqual([
    '03/09/2027',
    undefined,
  ]);
});

test('any text by members is valid in the spreadsheet', async () => {
  const workbook = makeWorkbook({ 'Rooms & more': [['=1+1', 'a < b\u0007', 5, null]] });
  const files = unzipSync(new Uint8Array(await workbook.arrayBuffer()));
  const read = (path: string) => strFromU8(files[path] ?? new Uint8Array());
  expect(read('xl/workbook.xml')).toContain('name="Rooms &amp; more"');
  // The lazy match ends each cell at its own closing tag, or at the slash of an empty cell.
  const cells = read('xl/worksheets/sheet1.xml').match(/<c.*?(?:<\/c>|\/>)/g);
  const text = (written: string) => `<c t="inlineStr"><is><t xml:space="preserve">${written}</t></is></c>`;
  expect(cells).toEqual([text('=1+1'), text('a &lt; b '), '<c><v>5</v></c>', '<c/>']);
});
