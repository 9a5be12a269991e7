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

/** By kind, in the order in which they are shown. */
const readHighlights = (highlights: unknown) =>
  Object.entries((highlights ?? {}) as Record<string, Highlight>);

/** What waits for the member, above the home feed. */
export function HomefeedHighlights({ highlights }: { highlights: unknown }) {
  const entries = readHighlights(highlights);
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

const StyledTiles = styled.div`
  display: grid;
  grid-template-columns: repeat(auto-fit, minmax(10rem, 1fr));
  column-gap: 0.5rem;

  /* One row, so that the first posts can be seen below it. */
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
