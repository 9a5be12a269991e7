import { faCircleXmark } from '@fortawesome/free-regular-svg-icons/faCircleXmark';
import { faList } from '@fortawesome/free-solid-svg-icons/faList';
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { Input } from 'app/_components/FormElements/NewInput';
import { Icon } from 'app/_components/Icon';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useMenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';

const PLACEHOLDER = 'Find Rooms';

/** Searches the labels of the menu. */
export function SearchInput() {
  const { onFilterChange, onFocus, inputRef, onClear, filterActive } = useMenuContext();
  const clearLabel = useTranslate({ id: 'show_whole_menu' });
  return (
    <StyledSearch>
      <StyledSign onClick={onFocus}>
        <Glyph icon={faList} />
        <StyledGlass icon={faMagnifyingGlass} />
      </StyledSign>
      <Input
        color="secondary"
        fullWidth
        placeholder={PLACEHOLDER}
        aria-label={PLACEHOLDER}
        inputRef={inputRef}
        onChange={(event) => onFilterChange(event.target.value)}
      />
      {filterActive && <StyledClear icon={faCircleXmark} label={clearLabel} onClick={onClear} />}
    </StyledSearch>
  );
}

const StyledSearch = styled.div`
  position: relative;
  display: flex;
  align-items: center;
  flex: 1;
  gap: 0.5rem;
  min-width: 7rem;
  margin: 0 0.5rem;
`;

// The keyboard reaches the field itself.
const StyledSign = styled.span`
  position: relative;
  display: flex;
  padding: 0.5rem;
  font-size: 1.2rem;
  cursor: pointer;
`;

const StyledGlass = styled(Glyph)`
  position: absolute;
  right: 0.125rem;
  bottom: 0.25rem;
  height: 0.75em;
  stroke: ${({ theme }) => theme.color.sidebar};
  stroke-width: 64;
  paint-order: stroke;
`;

const StyledClear = styled(Icon)`
  position: absolute;
  right: 0;
  font-size: 1rem;
`;
