/*
 * Shows a menu of table changes if the caret was in a cell when the popup opened, otherwise a grid
 * for choosing the size of a new table. Hovering or focusing a square stores its row and column,
 * and a click inserts a table of that size.
 */
import { type TableChange, tableChanges } from 'app/_components/FormElements/RichTextEditor/engine/tables';
import type { PopupProps } from 'app/_components/FormElements/RichTextEditor/toolbar/Command';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useState } from 'react';
import { StyledMenuItem } from './menuElements';

/**
 * The number of squares per side, so the largest table is 8 × 8.
 */
const SIZE = 8;

/** Inserts a table, or changes the one at the caret. */
export function TablePopup({ engine, close }: PopupProps) {
  const [cell] = useState(() => engine.elementAtCaret('td, th'));
  const [{ rows, columns }, setSize] = useState({ rows: 1, columns: 1 });
  // React needs the same hooks in every render, so both states come before this early return.
  if (cell) {
    return Object.entries(tableChanges).map(([name, change]: [string, TableChange]) => (
      <StyledMenuItem
        key={name}
        type="button"
        onClick={() => {
          close();
          engine.change(() => change(cell as HTMLTableCellElement));
        }}
      >
        {name}
      </StyledMenuItem>
    ));
  }
  const insert = () => {
    close();
    // The line break gives an empty cell a line of text, so that the caret can be placed in it.
    const row = `<tr>${'<td><br></td>'.repeat(columns)}</tr>`;
    engine.insertHTML(`<table style="width: 100%;"><tbody>${row.repeat(rows)}</tbody></table><p><br></p>`);
    // This expects the caret in the paragraph inserted after the table, which makes the table the
    // element before it. If no cell is found there, the selection stays where it is.
    const first = engine.elementAtCaret('p')?.previousElementSibling?.querySelector('td');
    if (first) engine.selection.selectContents(first);
  };
  return (
    <StyledPicker>
      <StyledGrid>
        {Array.from({ length: SIZE * SIZE }, (_, index) => {
          // Squares are numbered row by row from 0: index 10 gives row 1 + 1 = 2 and column 2 + 1
          // = 3.
          const size = { rows: Math.floor(index / SIZE) + 1, columns: (index % SIZE) + 1 };
          return (
            <StyledCell
              key={`${size.rows} ${size.columns}`}
              type="button"
              aria-label={`${size.rows} × ${size.columns}`}
              data-chosen={size.rows <= rows && size.columns <= columns}
              onMouseEnter={() => setSize(size)}
              onFocus={() => setSize(size)}
              onClick={insert}
            />
          );
        })}
      </StyledGrid>
      <T6>
        {rows} × {columns}
      </T6>
    </StyledPicker>
  );
}

const StyledPicker = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 0.5rem;
  padding: 1rem;
`;

const StyledGrid = styled.div`
  display: grid;
  grid-template-columns: repeat(${SIZE}, 1.5rem);
  gap: 0.25rem;
`;

/**
 * There is no focus outline. Focusing a square also sets the size, so the filled area ends at the
 * focused square.
 */
const StyledCell = styled.button`
  height: 1.5rem;
  padding: 0;
  border: 1px solid ${({ theme }) => theme.color.neutral[400]};
  border-radius: 0.125rem;
  background: transparent;
  outline: none;
  cursor: pointer;
  &[data-chosen='true'] {
    background: ${({ theme }) => theme.color.primary};
  }
`;
