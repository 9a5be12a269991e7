import 'app/theme/kitTheme';
import Autocomplete, { type AutocompleteProps } from '@mui/material/Autocomplete';
import { Error } from 'app/_components/elements';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useMedia } from 'app/_helpers/hooks/useMedia';
import { useCloseOnBack } from 'app/_helpers/router/leaveBlockers';
import { bringIntoView } from 'app/_helpers/scrollPane';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { bareButton } from 'app/theme/bareButton';
import styled from 'app/theme/styled';
import {
  type KeyboardEvent,
  type ReactNode,
  type SyntheticEvent,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { AutoCompleteField } from './AutoCompleteField';
import { renderOption } from './AutoCompleteOption';
import { AutoCompletePopup } from './AutoCompletePopup';
import { AutoCompleteTags } from './AutoCompleteTags';
import { generateUnknownOption, handleOnAutoCompletePaste, type PickerError } from './autoCompleteCallbacks';
import { getDynamicOptions, isChoosable, type PickerOption } from './getDynamicOptions';
import { ChangeIcon, CloseIcon, LockIcon, PopupIcon } from './styledIcons';
import { useGrowingList } from './useGrowingList';

type KitProps = AutocompleteProps<PickerOption, true, boolean, true>;

type OwnKitProps =
  | 'open'
  | 'onOpen'
  | 'onClose'
  | 'options'
  | 'value'
  | 'defaultValue'
  | 'onChange'
  | 'onInputChange'
  | 'renderInput'
  | 'multiple';

export interface MultipleAutoCompleteProps extends Partial<Omit<KitProps, OwnKitProps>> {
  options?: readonly SearchEntity[];
  /** Ids of options that are never shown. */
  suppressionList?: readonly string[];
  loading?: boolean;
  /** The error of the search for options. */
  error?: { message: string };
  label?: ReactNode;
  placeholder?: string;
  autoFocus?: boolean;
  width?: string;
  padded?: boolean;
  /** The maximum number of selected options; -1 for any number. */
  limitSelectOption?: number;
  /** Hides the chips of selected options. */
  hideSelected?: boolean;
  /** Whether typed text can become an option of its own, or a predicate for such text. */
  allowCreateOption?: boolean | ((text: string) => boolean);
  /** Also shows that option in the list, above the results. */
  offerCreateOption?: boolean;
  /** Whether text left in the field is valid without selecting an option. */
  acceptsText?: (text: string) => boolean;
  /** Accepts a pasted list. */
  allowPaste?: boolean;
  maxPasteItemsAllowed?: number;
  /** The options come from a search on the server. */
  async?: boolean;
  defaultValue?: readonly SearchEntity[];
  /** Replaces the selection whenever it changes. */
  value?: readonly SearchEntity[];
  onStateChange?: (value: SearchEntity[]) => void;
  /** Called with the input, debounced. */
  onInputChange?: (event: SyntheticEvent, text: string, reason: string) => void;
  /** While `disabled`, offers another way to change the selection. */
  allowChangeOption?: boolean;
  changeOptionCallback?: () => void;
}

const NOTHING: readonly never[] = [];

/** The picker for members, groups, rooms, hashtags and the like. */
export function MultipleAutoComplete({
  options = NOTHING,
  suppressionList = NOTHING,
  loading = false,
  error: searchError,
  label,
  placeholder = 'type to search...',
  autoFocus,
  width = 'auto',
  padded,
  limitSelectOption = -1,
  hideSelected = false,
  allowCreateOption = false,
  offerCreateOption,
  acceptsText,
  allowPaste = false,
  maxPasteItemsAllowed,
  async = false,
  defaultValue = NOTHING,
  value,
  onStateChange,
  onInputChange,
  disabled = false,
  allowChangeOption = false,
  changeOptionCallback,
  ...kitProps
}: MultipleAutoCompleteProps) {
  const [localValue, setLocalValue] = useState(value ?? defaultValue);
  const [followedValue, setFollowedValue] = useState(value);
  if (value && value !== followedValue) {
    setFollowedValue(value);
    setLocalValue(value);
  }
  const choose = (next: SearchEntity[]) => {
    setLocalValue(next);
    onStateChange?.(next);
  };

  const [pasteError, setPasteError] = useState<PickerError>();
  const [readError, setReadError] = useState<object>();
  const error = pasteError ?? (searchError === readError ? undefined : searchError);

  const picker = useRef<HTMLDivElement>(null);
  const [isOpen, setOpen] = useState(false);
  useCloseOnBack(() => setOpen(false), isOpen);
  // The warning is above the field, where the open list or many selected options could hide it.
  useEffect(() => {
    if (!pasteError || !picker.current) return;
    setOpen(false);
    bringIntoView(picker.current);
  }, [pasteError]);

  const [isTyping, setTyping] = useState(false);
  const reportText = useDebounce((event: SyntheticEvent, text: string, reason: string) => {
    setTyping(false);
    onInputChange?.(event, text, reason);
  }, 500);
  useEffect(() => reportText.cancel, [reportText]);
  const { limit, grow, startAnew } = useGrowingList();
  const followText = (event: SyntheticEvent, text: string, reason: string) => {
    setTyping(true);
    setEntered(undefined);
    setPasteError(undefined);
    setReadError(searchError);
    startAnew();
    reportText(event, text, reason);
  };

  const offered = useMemo(() => {
    const suppressed = new Set(suppressionList);
    return options.filter(({ id }) => !suppressed.has(id));
  }, [options, suppressionList]);
  // Until the server responds to the new input, the previous results are filtered by it.
  const isSearching = loading || (async && isTyping);

  // A member may press Enter before the search has found the typed name. The key then applies to the results.
  const [entered, setEntered] = useState<HTMLInputElement>();
  useEffect(() => {
    if (isSearching || !entered) return;
    setEntered(undefined);
    // If the arrow keys have highlighted another option since, Enter has to be pressed again.
    if (!entered.hasAttribute('aria-activedescendant'))
      entered.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  }, [isSearching, entered]);

  const isAtLimit = limitSelectOption !== -1 && localValue.length >= limitSelectOption;
  // Some phone keyboards send no event for Backspace in an empty field.
  const isTouched = useMedia(['(pointer: coarse)'], [true], false);

  const mayCreate = (text: string) =>
    typeof allowCreateOption === 'function' ? allowCreateOption(text) : allowCreateOption;

  /**
   * The option that a complete name refers to, unless the search is still running or several options have that name.
   */
  const findNamed = (typed: string) => {
    const text = typed.trim();
    const isMatch = ({ label: name }: SearchEntity) =>
      name === text || (!mayCreate(text) && name.toLowerCase() === text.toLowerCase());
    const named = isSearching ? [] : offered.filter(isMatch);
    return named.length === 1 ? named[0] : undefined;
  };

  const changeSelection: KitProps['onChange'] = (event, next, reason, details) => {
    const { ctrlKey, metaKey } = event as KeyboardEvent;
    if (/^(select|create)Option$/.test(reason) && !ctrlKey && !metaKey) setOpen(false);
    const picked = details?.option;
    if (typeof picked === 'string') {
      const option = findNamed(picked) ?? (mayCreate(picked) && generateUnknownOption(picked));
      if (option && !localValue.some(({ id }) => id === option.id)) choose([...localValue, option]);
    } else if (picked || reason === 'clear') {
      const selection = next.filter((option) => typeof option !== 'string').filter(isChoosable);
      if (limitSelectOption === -1 || selection.length <= limitSelectOption) choose(selection);
      else if (limitSelectOption === 1) choose(selection.slice(1, 2));
    }
  };

  const handleKey = (event: KeyboardEvent<HTMLInputElement> & { defaultMuiPrevented?: boolean }) => {
    const isTypedText = event.key.length === 1 && !event.ctrlKey && !event.metaKey;
    const isUnchosen = event.key === 'Enter' && !event.currentTarget.hasAttribute('aria-activedescendant');
    const isNobody =
      isUnchosen && !mayCreate(event.currentTarget.value) && !findNamed(event.currentTarget.value);
    if (isNobody && isSearching) setEntered(event.currentTarget);
    if (isAtLimit && event.key === 'Backspace') {
      choose([]);
    } else if (!(isAtLimit && isTypedText) && !isNobody) {
      return;
    }
    event.preventDefault();
    event.defaultMuiPrevented = true;
  };

  return (
    <StyledPicker ref={picker} style={{ width }}>
      {error && <Error error={error} />}
      <Autocomplete<PickerOption, true, boolean, true>
        {...kitProps}
        multiple
        freeSolo
        forcePopupIcon
        size="small"
        disabled={disabled}
        options={offered}
        value={localValue as PickerOption[]}
        onChange={changeSelection}
        onInputChange={followText}
        open={isOpen}
        onOpen={() => {
          startAnew();
          setOpen(true);
        }}
        onClose={() => setOpen(false)}
        // If the component closed the list itself, it would lose the highlighted option on each render.
        disableCloseOnSelect
        // The component identifies options by this label, and two members may have the same name.
        getOptionLabel={(option) => (typeof option === 'string' ? option : option.id)}
        isOptionEqualToValue={(option, chosen) => typeof chosen !== 'string' && option.id === chosen.id}
        getOptionDisabled={(option) => !isChoosable(option)}
        filterOptions={(_options, { inputValue }) =>
          getDynamicOptions({
            offered,
            chosen: localValue,
            text: inputValue,
            isFiltered: !async || isSearching,
            isSearching,
            hasFailed: error !== undefined,
            offerCreateOption: offerCreateOption ?? mayCreate(inputValue),
            limit,
          })
        }
        renderOption={renderOption}
        renderValue={(_value, getItemProps) => (
          <AutoCompleteTags options={localValue} {...{ getItemProps, limitSelectOption, hideSelected }} />
        )}
        slots={{ popper: AutoCompletePopup }}
        slotProps={{ listbox: { onScroll: grow } }}
        popupIcon={disabled ? (allowChangeOption ? ChangeIcon : LockIcon) : PopupIcon}
        clearIcon={CloseIcon}
        disableClearable={isAtLimit && !isTouched}
        renderInput={(params) => (
          <AutoCompleteField
            params={params}
            label={label}
            padded={padded}
            loading={loading}
            isSingle={limitSelectOption === 1}
            acceptsText={acceptsText}
            placeholder={isAtLimit ? '' : placeholder}
            autoFocus={autoFocus}
            onKeyDown={handleKey}
            onBeforeInput={(event) => isAtLimit && event.preventDefault()}
            onPaste={(event) => {
              if (allowPaste)
                handleOnAutoCompletePaste({
                  event,
                  localValue,
                  setLocalValue: choose,
                  options: offered,
                  setError: setPasteError,
                  maxPasteItemsAllowed,
                });
              else event.preventDefault();
            }}
          />
        )}
      />
      {disabled && allowChangeOption && (
        <StyledChangeArea
          type="button"
          aria-label="Change"
          onClick={changeOptionCallback}
          data-padded={padded}
        />
      )}
    </StyledPicker>
  );
}

const StyledPicker = styled.div`
  position: relative;
  max-width: 100%;
`;

const StyledChangeArea = styled.button`
  ${bareButton}
  position: absolute;
  inset-inline-end: 0;
  bottom: 0;
  width: 2.5rem;
  height: 2.5rem;
  border-radius: 0.375rem;
  &[data-padded='true'] {
    bottom: 0.5rem;
  }
`;
