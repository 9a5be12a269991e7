/** Builds a CSV file for spreadsheets; the first row holds the headings. */
export function csv(rows: readonly (readonly string[])[]) {
  const lines = rows.map((row) => row.map(cell).join(','));
  // The byte order mark makes spreadsheets read the file as UTF-8.
  return `\uFEFF${lines.join('\r\n')}\r\n`;
}

/** Escapes cells that a spreadsheet would run as a formula. */
function cell(text: string) {
  const harmless = /^[=+\-@\t\r]/.test(text) ? `'${text}` : text;
  return `"${harmless.replaceAll('"', '""')}"`;
}
