/*
 * Fills the details pane with an icon and two lines of text as long as there is nothing to read.
 */
import { faHandPointer } from '@fortawesome/free-regular-svg-icons/faHandPointer';
import { Glyph } from 'app/_components/Icon/Glyph';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T4, T6 } from 'app/theme/typography';

/** Shown in the details pane while no post is open. */
export function SelectItemToRead({ hasRoomDetails = false }: { hasRoomDetails?: boolean }) {
  // The height is 65% of the window, which is 650 pixels in a window of 1000. With hasRoomDetails
  // it is a fixed 20rem instead, whatever the window's size.
  return (
    <StyledHint style={{ height: hasRoomDetails ? '20rem' : '65vh' }}>
      <StyledGlyph icon={faHandPointer} />
      <T4>
        <Translate id="select_an_item_to_read" />
      </T4>
      <T6>
        <Translate id="nothing_is_selected" />
      </T6>
    </StyledHint>
  );
}

/**
 * Centres its content in both directions, for which it needs the height set inline above.
 */
const StyledHint = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  justify-content: center;
  gap: 0.25rem;
  color: ${({ theme }) => theme.color.neutral[500]};
  text-align: center;
`;

/**
 * The icon is sized through the font size, apart from the text, and is lighter than it.
 */
const StyledGlyph = styled(Glyph)`
  margin-bottom: 0.75rem;
  color: ${({ theme }) => theme.color.neutral[300]};
  font-size: 5rem;
`;
