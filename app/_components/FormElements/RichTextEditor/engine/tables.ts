export type TableChange = (cell: HTMLTableCellElement) => void;

const tableOf = (cell: Element) => cell.closest('table');
const rowOf = (cell: Element) => cell.closest('tr');

/** The cells in the same column as this one. Skips rows in which a wide cell covers the column. */
function columnOf(cell: HTMLTableCellElement) {
  return Array.from(tableOf(cell)?.rows ?? [], (row) => row.cells[cell.cellIndex]).filter(
    (other) => other !== undefined,
  );
}

function emptyCellLike(cell: HTMLTableCellElement) {
  const empty = cell.cloneNode() as HTMLTableCellElement;
  empty.append(document.createElement('br'));
  return empty;
}

function addRow(cell: HTMLTableCellElement, side: 'before' | 'after') {
  const row = rowOf(cell);
  if (!row) return;
  const added = row.cloneNode() as HTMLTableRowElement;
  added.append(...Array.from(row.cells, emptyCellLike));
  row[side](added);
}

function addColumn(cell: HTMLTableCellElement, side: 'before' | 'after') {
  for (const other of columnOf(cell)) other[side](emptyCellLike(other));
}

/** Changes to a table at one of its cells, by their labels in the menu. */
export const tableChanges: Record<string, TableChange> = {
  'Insert row above': (cell) => addRow(cell, 'before'),
  'Insert row below': (cell) => addRow(cell, 'after'),
  'Insert column before': (cell) => addColumn(cell, 'before'),
  'Insert column after': (cell) => addColumn(cell, 'after'),
  'Delete row': (cell) => {
    const table = tableOf(cell);
    rowOf(cell)?.remove();
    if (table?.rows.length === 0) table.remove();
  },
  'Delete column': (cell) => {
    const table = tableOf(cell);
    for (const other of columnOf(cell)) other.remove();
    if (!table?.querySelector('td, th')) table?.remove();
  },
  'Delete table': (cell) => tableOf(cell)?.remove(),
};
