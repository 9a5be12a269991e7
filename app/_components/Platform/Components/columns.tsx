/*
 * Defines the columns of the app table in display order, each with a value for sorting and a
 * function that renders its cell. Keeping the two apart lets a cell show text or an icon while the
 * sorting uses a plain number or string. Status and yes-or-no cells are drawn by two small
 * components below.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faDatabase } from '@fortawesome/free-solid-svg-icons/faDatabase';
import { faSquareCheck } from '@fortawesome/free-solid-svg-icons/faSquareCheck';
import { faSquareXmark } from '@fortawesome/free-solid-svg-icons/faSquareXmark';
import { Progress } from 'app/_components/FormElements/Progress';
import { Glyph } from 'app/_components/Icon/Glyph';
import type { MiniAppRow } from 'app/_components/Platform/Utils/miniApps';
import type { ReactNode } from 'react';
import { GREEN, ORANGE, RED } from './styledComponents';

interface Column {
  /**
   * Has to be unique: the table uses it as React key, to find the sorted column and as
   * `data-column` for its styles.
   */
  label: string;
  /** The value to sort by. */
  value: (row: MiniAppRow) => string | number;
  cell: (row: MiniAppRow) => ReactNode;
  /**
   * In pixels, as React adds the unit to plain numbers in styles.
   */
  maxWidth?: number;
  /** Shows the column's name beside the value on narrow screens. */
  needsLabel?: boolean;
}

export const COLUMNS: readonly Column[] = [
  { label: 'ID', value: ({ id }) => id, cell: ({ id }) => id, maxWidth: 50, needsLabel: true },
  { label: 'Name', value: ({ name }) => name.toLowerCase(), cell: ({ name }) => name, maxWidth: 120 },
  {
    label: 'Rooms',
    // Sorted as a number, since as texts "10 Rooms" would come before "9 Rooms".
    value: ({ room_count }) => room_count,
    cell: ({ room_count }) => `${room_count} Rooms`,
  },
  {
    label: 'Groups',
    value: ({ group_count }) => group_count,
    cell: ({ group_count }) => `${group_count} Groups`,
  },
  {
    label: 'Base Framework',
    value: ({ type }) => type,
    cell: ({ type }) => (type === 'php' ? 'PHP Taluvren' : 'Sketch Upload'),
  },
  {
    label: 'Status',
    value: ({ status }) => status,
    cell: ({ status }) => <StatusBar status={status} />,
    maxWidth: 200,
  },
  {
    label: 'Database',
    // An object has no useful order, so its presence counts as 1 and its absence as 0.
    value: ({ mysql_database_info }) => (mysql_database_info ? 1 : 0),
    cell: ({ mysql_database_info }) => <Mark isThere={Boolean(mysql_database_info)} icon={faDatabase} />,
    needsLabel: true,
  },
  {
    label: 'Container',
    // `toRow` fills `ecr_url` from the image's address, not the repository's, so the mark stands
    // for an existing image.
    value: ({ ecr_url }) => (ecr_url ? 1 : 0),
    cell: ({ ecr_url }) => <Mark isThere={Boolean(ecr_url)} icon={faSquareCheck} />,
    needsLabel: true,
  },
];

const LENGTHS: Record<string, number> = { creating: 35, processing: 50, error: 5, ready: 100, deleted: 5 };

function StatusBar({ status }: { status: string }) {
  // A status without an entry gives an empty bar, which also makes it red.
  const length = LENGTHS[status] ?? 0;
  // 'ready' (100) is green, 'creating' (35) and 'processing' (50) are orange, 'error' and
  // 'deleted' (5) are red. A changed length can therefore change the color, too.
  const color = length > 66 ? GREEN : length > 33 ? ORANGE : RED;
  return <Progress value={length} style={{ color }} aria-label={status} title={status} />;
}

function Mark({ isThere, icon }: { isThere: boolean; icon: IconDefinition }) {
  // The label gives screen readers the answer that others see from the icon and its color.
  return (
    <span role="img" aria-label={isThere ? 'Yes' : 'No'}>
      <Glyph icon={isThere ? icon : faSquareXmark} color={isThere ? GREEN : RED} />
    </span>
  );
}
