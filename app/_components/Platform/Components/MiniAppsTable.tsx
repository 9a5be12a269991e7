/*
 * Shows the apps as a sortable, paged table whose rows expand to a details panel. Records become
 * rows, the rows are sorted by the chosen column, and then one page is cut out of them. Sorting,
 * page and open panels are separate states, so changing one leaves the others alone. The columns
 * come from `COLUMNS`, whose labels also serve as the sort key and as hooks for the styles. If the
 * table itself is narrow, container queries turn each app into a card.
 */
import { css } from '@emotion/react';
import { faArrowDown } from '@fortawesome/free-solid-svg-icons/faArrowDown';
import { faArrowUp } from '@fortawesome/free-solid-svg-icons/faArrowUp';
import { faChevronDown } from '@fortawesome/free-solid-svg-icons/faChevronDown';
import { faChevronLeft } from '@fortawesome/free-solid-svg-icons/faChevronLeft';
import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import { Glyph } from 'app/_components/Icon/Glyph';
import { Icon } from 'app/_components/Icon/Icon';
import { type MiniAppRecord, type MiniAppRow, toRow } from 'app/_components/Platform/Utils/miniApps';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { orderBy } from 'es-toolkit';
import { type CSSProperties, useMemo, useState } from 'react';
import { COLUMNS } from './columns';
import { MiniAppsDetails } from './MiniAppsDetails';

const PAGE_SIZE = 10;
/** The width of the table below which each app is shown as a card. */
const NARROW = '@container (max-width: 45rem)';

interface MiniAppsTableProps {
  apps: MiniAppRecord[];
  /** The account that the apps belong to. */
  account_id: string;
}

/** An account's mini apps, ten per page. Each row expands to the app's details. */
export function MiniAppsTable({ apps, account_id }: MiniAppsTableProps) {
  // No column has an empty label, so the list starts in the order in which it arrived.
  const [sorting, setSorting] = useState({ label: '', isDescending: false });
  // The page asked for, which may no longer exist after the list has shrunk. The page shown is
  // derived from it below.
  const [wantedPage, setPage] = useState(0);
  // By app id, so that a refetched or sorted list keeps the right panels open.
  const [openIds, setOpenIds] = useState<readonly number[]>([]);

  // Memoized, so that a panel gets the same `row` object on each render until `apps` changes.
  // Sorting only reorders these objects and doesn't copy them.
  const rows = useMemo(() => apps.map(toRow), [apps]);
  const column = COLUMNS.find(({ label }) => label === sorting.label);
  // `orderBy` returns a new array and leaves the memoized `rows` untouched. Rows with equal
  // values, such as the same status, keep their order from the list.
  const ordered = column ? orderBy(rows, [column.value], [sorting.isDescending ? 'desc' : 'asc']) : rows;
  const pages = Math.ceil(rows.length / PAGE_SIZE);
  // With 21 apps the third page has index 2. If one is deleted, two pages are left and index 1 is
  // shown. An empty list gives -1, for which the slice below is empty and the pager is hidden.
  const page = Math.min(wantedPage, pages - 1);

  // Ids stay in the list when their row moves to another page, so a panel is open again when its
  // page returns. It is mounted anew then and has lost its own state.
  const toggle = (id: number) =>
    setOpenIds((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));

  return (
    <StyledPlace>
      <StyledTable aria-label="Mini apps">
        <thead>
          <tr>
            <th aria-label="Details" />
            {COLUMNS.map(({ label }) => {
              // The first click on a column sorts it descending, so 'Rooms' starts with the app
              // that has the most. Further clicks on it switch between ascending and descending,
              // and none leads back to the unsorted list.
              const isSorted = label === sorting.label;
              const direction = sorting.isDescending ? 'descending' : 'ascending';
              return (
                <th key={label} data-column={label} aria-sort={isSorted ? direction : undefined}>
                  <StyledSort
                    type="button"
                    onClick={() => setSorting({ label, isDescending: !isSorted || !sorting.isDescending })}
                  >
                    {label}
                    {isSorted && <Glyph icon={sorting.isDescending ? faArrowDown : faArrowUp} />}
                  </StyledSort>
                </th>
              );
            })}
          </tr>
        </thead>
        {ordered.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE).map((row) => {
          const isOpen = openIds.includes(row.id);
          // Each app gets its own `tbody`, which keeps its row and its panel together for the
          // border and the card layout. The panel's cell spans all columns plus the one for the
          // expander. For an app with rooms and an error, `--extra` is 3 + 3.5 = 6.5rem, which
          // reserves 23rem in the wide layout.
          return (
            <tbody key={row.id}>
              <tr>
                <td>
                  <StyledExpander
                    type="button"
                    aria-expanded={isOpen}
                    aria-label={`Details of ${row.name}`}
                    onClick={() => toggle(row.id)}
                  >
                    <Glyph icon={isOpen ? faChevronDown : faChevronRight} />
                  </StyledExpander>
                </td>
                {COLUMNS.map(({ label, cell, maxWidth, needsLabel }) => (
                  <td
                    key={label}
                    data-column={label}
                    data-label={needsLabel ? label : undefined}
                    style={{ maxWidth }}
                  >
                    {cell(row)}
                  </td>
                ))}
              </tr>
              {isOpen && (
                <tr>
                  <StyledPanel
                    colSpan={COLUMNS.length + 1}
                    style={{ '--extra': extraHeight(row) } as CSSProperties}
                  >
                    <MiniAppsDetails row={row} account_id={account_id} />
                  </StyledPanel>
                </tr>
              )}
            </tbody>
          );
        })}
      </StyledTable>
      {pages > 1 && (
        <StyledPager>
          <Icon
            icon={faChevronLeft}
            label="Previous page"
            disabled={page === 0}
            onClick={() => setPage(page - 1)}
          />
          <span aria-live="polite">{`Page ${page + 1} of ${pages}`}</span>
          <Icon
            icon={faChevronRight}
            label="Next page"
            disabled={page === pages - 1}
            onClick={() => setPage(page + 1)}
          />
        </StyledPager>
      )}
    </StyledPlace>
  );
}

/** The height of the parts that only some panels have: the button for rooms and the error. */
const extraHeight = ({ room_count, status }: MiniAppRow) =>
  `${(room_count > 0 ? 3 : 0) + (status === 'error' ? 3.5 : 0)}rem`;

/**
 * Makes this element the container that `NARROW` measures, so the layout follows the room that the
 * table has and not the window. Without it, the query would look for a container further up.
 */
const StyledPlace = styled.div`
  container-type: inline-size;
  min-height: 400px;
`;

/**
 * The `data-column` selectors repeat labels from `COLUMNS`, so a renamed label needs a change
 * here, too. On cards, the negative `order` values put the expander and the name on the first line
 * and the status on the second. The name needs `!important` to beat the inline `maxWidth`.
 * `td:first-of-type` also matches the cell of the details panel, which is why `StyledPanel` raises
 * its specificity to undo the small width.
 */
const StyledTable = styled.table`
  width: 100%;
  border-collapse: collapse;
  font-size: 0.875rem;
  ${({ theme }) => css`
    tbody {
      border-top: 1px solid ${theme.color.neutral[200]};
    }
    th {
      text-align: start;
    }
    td {
      height: 2.75rem;
      padding: 0 0.5rem;
      overflow-wrap: anywhere;
    }
    td:first-of-type {
      width: 2.5rem;
      padding: 0;
    }
    td[data-column='Name'] {
      min-width: 7.5rem;
      font-weight: bold;
    }
    td[data-column='Rooms'],
    td[data-column='Groups'] {
      white-space: nowrap;
    }
    td[data-column='Status'] {
      width: 200px;
    }
    [data-column='Database'],
    [data-column='Container'] {
      width: 6rem;
      text-align: center;
    }
    td[data-column='Database'],
    td[data-column='Container'] {
      font-size: 1.25rem;
    }
    ${NARROW} {
      &,
      tbody,
      thead {
        display: block;
      }
      tr {
        display: flex;
        flex-wrap: wrap;
        align-items: center;
      }
      th:first-of-type {
        display: none;
      }
      tbody {
        padding: 0.25rem 0;
      }
      [data-column] {
        width: auto;
      }
      td {
        box-sizing: border-box;
        height: auto;
        padding: 0.25rem 0.5rem;
      }
      td[data-column='Name'] {
        order: -1;
        flex: 1 0 calc(100% - 2.5rem);
        max-width: none !important;
      }
      td:first-of-type {
        order: -2;
      }
      td[data-column='Status'] {
        flex: 1;
        order: -1;
        min-width: 100%;
      }
      td[data-column='Database'],
      td[data-column='Container'] {
        font-size: inherit;
      }
      td[data-label],
      td[data-label] > [role='img'] {
        display: flex;
        align-items: center;
        gap: 0.25rem;
      }
      td[data-label]::before {
        content: attr(data-label);
      }
    }
  `}
`;

/**
 * A real button inside the header cell, so that sorting works with the keyboard, too.
 */
const StyledSort = styled.button`
  ${bareButton}
  display: inline-flex;
  align-items: center;
  gap: 0.25rem;
  height: 2.5rem;
  padding: 0 0.5rem;
  font-weight: bold;
  ${focusRing}
`;

/**
 * Its width equals that of the first column. The card layout subtracts the same 2.5rem from the
 * name's line, so these values have to change together.
 */
const StyledExpander = styled.button`
  ${bareButton}
  display: grid;
  place-content: center;
  width: 2.5rem;
  height: 2.5rem;
  ${focusRing}
`;

/** Reserves the final height, so that late content doesn't move other rows away from the pointer. */
const StyledPanel = styled.td`
  &&& {
    width: 100%;
    height: calc(16.5rem + var(--extra));
    padding: 0.5rem 0 1.5rem;
    vertical-align: top;
    ${NARROW} {
      height: auto;
      min-height: calc(31.5rem + var(--extra));
    }
  }
`;

const StyledPager = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  gap: 1rem;
  border-top: 1px solid ${({ theme }) => theme.color.neutral[200]};
`;
