/*
 * Renders the search page's header around an uncontrolled keyword input. Typing goes through a
 * debounced callback into the shared search context, whose `keyword` comes back only as the
 * input's initial text and to decide whether the clear button is shown. Enter, the search button
 * and leaving the field flush the pending text, so that the context has the latest keyword.
 * Clearing and unmounting cancel it instead.
 */
import { faCircleXmark } from '@fortawesome/free-regular-svg-icons/faCircleXmark';
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { Input } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { SearchViewType } from 'app/_components/Search/SearchContext';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { hasKeyboardOnScreen } from 'app/_helpers/searchKey';
import { useSearchViewContextState } from 'app/_views/ListViews/Context/SearchViewContext';
import { SearchButton, SearchSubscribeButton } from 'app/_views/SearchView/SearchHeader';
import { Translate, useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { AlternateSearchLink } from 'app/plugins/AlternateSearchLink';
import styled from 'app/theme/styled';
import { type KeyboardEvent, useEffect, useRef } from 'react';
import { ListHeader } from './ListHeader';

/**
 * The delay before typed text reaches the context. Leaving the field and searching don't wait for
 * it.
 */
const KEYWORD_PAUSE = 600;

/** The `keyCode` of Enter. It differs while an input method (IME) is composing text. */
export const WHICH_ENTER = 13;

/** The header of the search page: the keyword input and the buttons to search and to subscribe. */
export function SearchListHeader() {
  const { keyword, keywordRef, viewType, onKeywordChange, onRemoveKeyword, onSearch } =
    useSearchViewContextState();
  const { translate } = useTranslation();
  const typeKeyword = useDebounce(onKeywordChange, KEYWORD_PAUSE);
  // The cleanup runs on unmount, and also if the debounced function changes, so that a pending
  // keyword isn't applied after the header is gone.
  useEffect(() => () => typeKeyword.cancel(), [typeKeyword]);
  const clear = () => {
    // Has to come before the removal: a call that is still pending would run later and put the old
    // text back into the context.
    typeKeyword.cancel();
    onRemoveKeyword();
    keywordRef.current?.focus();
  };
  // Applies the pending keyword before it shows the results.
  const search = () => {
    typeKeyword.flush();
    // Blurring closes the on-screen keyboard, which would cover part of the results. It also fires
    // the input's `onBlur`, which flushes again, but the text has already been applied above.
    if (hasKeyboardOnScreen()) keywordRef.current?.blur();
    // In any other view type, a search does no more than apply the keyword.
    if (viewType === SearchViewType.filters) onSearch();
  };
  // An Enter that confirms composed text reports the `keyCode` 229 instead of 13, so it doesn't
  // start a search.
  const searchByKey = ({ keyCode }: KeyboardEvent) => keyCode === WHICH_ENTER && search();
  useFocusOnNewSearch();

  return (
    <ListHeader
      name={<Translate id="search_header" />}
      topLeftComponent={<StyledTile icon={faMagnifyingGlass} />}
      topRightComponent={
        <StyledSubscribe>
          <SearchSubscribeButton withText />
        </StyledSubscribe>
      }
      bottomComponent={
        <>
          <StyledRow>
            <StyledKeyword>
              <Input
                fullWidth
                inputRef={keywordRef}
                type="text"
                enterKeyHint="search"
                placeholder={translate('enter_keyword')}
                aria-label={translate('enter_keyword')}
                defaultValue={keyword}
                onChange={({ target }) => typeKeyword(target.value)}
                onBlur={() => typeKeyword.flush()}
                onKeyDown={searchByKey}
              />
              {keyword && <StyledClear icon={faCircleXmark} label={translate('clear')} onClick={clear} />}
            </StyledKeyword>
            <StyledButton>
              <SearchButton onClick={search} />
            </StyledButton>
          </StyledRow>
          <AlternateSearchLink />
        </>
      }
    />
  );
}

/** Focuses the keyword input if the page opens without results. */
function useFocusOnNewSearch() {
  const { viewType, onFocusKeywordInput } = useSearchViewContextState();
  // Keeps the view type of the first render, so that a later switch to the filters doesn't move
  // the focus.
  const isNew = useRef(viewType === SearchViewType.filters);
  useEffect(() => {
    if (isNew.current && !hasKeyboardOnScreen()) onFocusKeywordInput();
    // Without this reset, a new identity of `onFocusKeywordInput` would rerun the effect and take
    // the focus again.
    isNew.current = false;
  }, [onFocusKeywordInput]);
}

const StyledTile = styled(Icon)`
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme }) => theme.color.accentText};
`;

const StyledSubscribe = styled.div`
  min-width: 6.8125rem;
`;

const StyledRow = styled.div`
  display: flex;
  gap: 0.5rem;
  padding: 0.25rem 0;
`;

const StyledKeyword = styled.div`
  position: relative;
  flex: 1;
  min-width: 0;
`;

const StyledClear = styled(Icon)`
  position: absolute;
  top: 0;
  right: 0;
`;

const StyledButton = styled.div`
  width: 2.5rem;
`;
