/*
 * Writes a minimal xlsx file by hand: a zip of XML parts that refer to each other. Sheets are
 * numbered first, and that number links the content type, the workbook entry, the relationship and
 * the worksheet path. Rows pass through toRowXml and toCellXml, and names and texts through
 * escape, before everything is encoded and zipped into a blob.
 */
import { strToU8, zipSync } from 'fflate';

export type Row = readonly (number | string | null | undefined)[];

/**
 * Put before the XML of each part, since a declaration is only valid at the very start.
 */
const HEAD = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>';
const MAIN = 'http://schemas.openxmlformats.org/spreadsheetml/2006/main';
const PACKAGE = 'http://schemas.openxmlformats.org/package/2006';
const RELATIONS = 'http://schemas.openxmlformats.org/officeDocument/2006/relationships';
const TYPES = 'application/vnd.openxmlformats-officedocument.spreadsheetml';

/** Creates a spreadsheet file from the rows of each sheet, by its name. */
export function makeWorkbook(sheets: Record<string, readonly Row[]>) {
  // Numbers start at 1. Sheets follow the key order of the object, in which names that look like
  // integers come first, whatever their place in the literal.
  const numbered = Object.entries(sheets).map(([name, rows], index) => ({ name, rows, number: index + 1 }));
  const list = (draw: (sheet: (typeof numbered)[number]) => string) => numbered.map(draw).join('');
  // The paths and IDs must agree across the parts, or the sheets can't be found. The third sheet,
  // for example, is sheet3.xml, with rId3 in both the workbook and its relationships.
  const files = {
    '[Content_Types].xml': `<Types xmlns="${PACKAGE}/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="/xl/workbook.xml" ContentType="${TYPES}.sheet.main+xml"/>${list(({ number }) => `<Override PartName="/xl/worksheets/sheet${number}.xml" ContentType="${TYPES}.worksheet+xml"/>`)}</Types>`,
    '_rels/.rels': `<Relationships xmlns="${PACKAGE}/relationships"><Relationship Id="rId1" Type="${RELATIONS}/officeDocument" Target="xl/workbook.xml"/></Relationships>`,
    'xl/workbook.xml': `<workbook xmlns="${MAIN}" xmlns:r="${RELATIONS}"><sheets>${list(({ name, number }) => `<sheet name="${escape(name)}" sheetId="${number}" r:id="rId${number}"/>`)}</sheets></workbook>`,
    'xl/_rels/workbook.xml.rels': `<Relationships xmlns="${PACKAGE}/relationships">${list(({ number }) => `<Relationship Id="rId${number}" Type="${RELATIONS}/worksheet" Target="worksheets/sheet${number}.xml"/>`)}</Relationships>`,
    ...Object.fromEntries(
      numbered.map(({ rows, number }) => [
        `xl/worksheets/sheet${number}.xml`,
        `<worksheet xmlns="${MAIN}"><sheetData>${rows.map(toRowXml).join('')}</sheetData></worksheet>`,
      ]),
    ),
  };
  const bytes = Object.entries(files).map(([path, xml]) => [path, strToU8(HEAD + xml)]);
  return new Blob([zipSync(Object.fromEntries(bytes))], { type: `${TYPES}.sheet` });
}

/**
 * Cells carry no reference such as B2, so their place in the row decides the column.
 */
const toRowXml = (row: Row) => `<row>${row.map(toCellXml).join('')}</row>`;

function toCellXml(value: Row[number]) {
  // The empty cell holds the place. Leaving it out would move all later values of the row one
  // column to the left.
  if (value === undefined || value === null) return '<c/>';
  if (typeof value === 'number') return `<c><v>${value}</v></c>`;
  // Always written as text, so that a member's input can't run as a formula.
  return `<c t="inlineStr"><is><t xml:space="preserve">${escape(value)}</t></is></c>`;
}

/** Most control characters would make the file invalid. */
function escape(text: string) {
  // The ampersand has to be replaced before the others. Done last, it would turn the &lt; made
  // from < into &amp;lt;. Tabs and line breaks are control characters too, so they also become
  // spaces.
  return text
    .replace(/\p{Cc}/gu, ' ')
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
    .replaceAll('"', '&quot;');
}
