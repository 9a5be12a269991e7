import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { Glyph } from 'app/_components/Icon/Glyph';
import { readFilterValue } from './readFilterValue';
import { StyledChip } from './StyledChip';

/** The words that are searched for. */
export function KeywordBase({ keyword = '' }: { keyword?: string }) {
  return (
    <StyledChip>
      <Glyph icon={faMagnifyingGlass} />
      {readFilterValue(keyword)}
    </StyledChip>
  );
}
