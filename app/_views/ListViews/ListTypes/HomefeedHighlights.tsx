/*
 * Turns a map of highlights into a grid of tiles under a small label. Each key becomes the tile's
 * type and each value its remaining props, so the order of the map is the order of the tiles.
 */
import { HighlightBase } from 'app/_views/ListViews/ListItems/Base/HighlightBase';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { ListItem } from 'app/navigation/SplitPane';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';

interface Highlight {
  label: string;
  value: number | string;
  href: string;
}

/** The highlights by type, in display order. */
const readHighlights = (highlights: unknown) =>
  Object.entries((highlights ?? {}) as Record<string, Highlight>);

/** Open items of the member, such as tasks and mentions, above the home feed. */
export function HomefeedHighlights({ highlights }: { highlights: unknown }) {
  const entries = readHighlights(highlights);
  // Null, undefined and an empty object all give no entries. PostList renders this component for
  // every list type, so this check keeps the label away from lists without highlights.
  if (entries.length === 0) return null;
  return (
    <section>
      <StyledLabel>
        <Translate id="highlights" />
      </StyledLabel>
      <StyledTiles>
        {entries.map(([type, highlight]) => (
          <ListItem key={type}>
            <HighlightBase type={type} {...highlight} />
          </ListItem>
        ))}
      </StyledTiles>
    </section>
  );
}

const StyledLabel = styled(T7)`
  display: block;
  margin-bottom: 0.25rem;
  color: ${({ theme }) => theme.color.fadedText};
`;

/**
 * Fits as many columns of at least 10rem as the width allows: with the 0.5rem gap, three need 3 ×
 * 10 + 2 × 0.5 = 31rem.
 */
const StyledTiles = styled.div`
  display: grid;
  grid-template-columns: repeat(auto-fit, minmax(10rem, 1fr));
  column-gap: 0.5rem;

  /* A single row, so that the first posts are visible below it. */
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    display: flex;
    margin: 0 -0.75rem;
    padding: 0 0.75rem;
    overflow-x: auto;
    scrollbar-width: none;
    > * {
      flex: none;
    }
  }
`;
