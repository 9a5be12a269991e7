/** A table for spreadsheets, its headings first. */
export function csv(rows: readonly (readonly string[])[]) {
  const lines = rows.map((row) => row.map(cell).join(','));
  // The mark at the front tells spreadsheets that names are in UTF-8.
  return `\uFEFF${lines.join('\r\n')}\r\n`;
}

/** A cell that begins like a formula would run as one in a spreadsheet. */
function cell(text: string) {
  const harmless = /^[=+\-@\t\r]/.test(text) ? `'${text}` : text;
  return `"${harmless.replaceAll('"', '""')}"`;
}
