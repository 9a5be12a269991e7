/*
 * Renders rows of activity figures as a table, or a notice when there are no rows. The first
 * heading belongs to the column of names, and the others belong to the counts in the same order. A
 * click anywhere on a row opens its address through the router, while the link in the first cell
 * serves the keyboard and opening in a new tab. The link stops its click from reaching the row,
 * which would otherwise navigate a second time.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import type { PhraseId } from '__generated__/phrases';
import { Icon } from 'app/_components/Icon';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import type { ReactNode } from 'react';
import { useNavigate } from 'react-router';
import { StyledDataCell, StyledHeaderCell, StyledLink, StyledRow, StyledTable } from './styledComponents';

interface Row {
  id: number;
  name: string;
  /** Replaces the table's icon. */
  picture?: ReactNode;
  /**
   * One count per heading after the first: with the headings post, views and comments, counts[0]
   * is keyed by views and counts[1] by comments. Null, undefined and 0 are all shown as a dash.
   */
  counts: readonly (number | null | undefined)[];
  href: string;
}

interface ActivityTableProps {
  /**
   * The phrases also serve as React keys, so they must differ from each other.
   */
  headings: readonly PhraseId[];
  icon: IconDefinition;
  rows: readonly Row[];
}

/** The most active posts or rooms, in the server's order. Each row links to its post or room. */
export function ActivityTable({ headings, icon, rows }: ActivityTableProps) {
  const navigate = useNavigate();
  if (rows.length === 0) return <NoItemsInList />;
  return (
    <StyledTable>
      <thead>
        <StyledRow>
          {headings.map((id) => (
            <StyledHeaderCell key={id}>
              <Translate id={id} />
            </StyledHeaderCell>
          ))}
        </StyledRow>
      </thead>
      <tbody>
        {rows.map(({ id, name, picture, counts, href }) => (
          <StyledRow key={id} className="data-row" onClick={() => void navigate(href)}>
            <StyledDataCell>
              <StyledLink to={href} onClick={(event) => event.stopPropagation()}>
                <Icon icon={icon} iconComponent={picture || undefined} />
                {name}
              </StyledLink>
            </StyledDataCell>
            {counts.map((count, index) => (
              <StyledDataCell key={headings[index + 1]}>{count || '-'}</StyledDataCell>
            ))}
          </StyledRow>
        ))}
      </tbody>
    </StyledTable>
  );
}
