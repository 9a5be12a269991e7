/*
 * Joins the shared search state with the form definitions and gives the search page one context
 * value. `useSearchInUrl` first restores the search from the URL, and the children are rendered
 * only after that. Handlers then dispatch actions to the shared state, from which the fields,
 * their labels and the chips' names are derived again. Only the visibility of the additional
 * options is local state.
 */
import { SearchActionType, useSearchContextState } from 'app/_components/Search/SearchContext';
import { useForms } from 'app/graphql/hooks/forms';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { Fragment, type ReactNode, useLayoutEffect, useMemo, useRef, useState } from 'react';
import {
  additionalOptionsFieldLabels,
  getFieldLabels,
  getFields,
  getFormOptions,
  getNamedFields,
} from './filterFields';
import { SearchViewContext } from './SearchViewContext';
import { useNamedPicks } from './useNamedPicks';
import { useSearchInUrl } from './useSearchInUrl';

/** Resets the additional options when the member hides them. */
const NO_ADDITIONAL_OPTIONS = {
  adv_has_file: 0,
  adv_has_image: 0,
  adv_has_video: 0,
  adv_include_archived: false,
  adv_start: null,
  adv_end: null,
  adv_members: '',
  adv_loops: '',
};

/** Provides the search with the handlers that change it. Needs the `SearchContextProvider`. */
export function SearchViewContextProvider({ children }: { children: ReactNode }) {
  // `searchValue` is taken out just to keep it from being passed on with the rest of `search`.
  const { state, searchValue: _searchValue, dispatch, ...search } = useSearchContextState();
  const { fields: activeFields, ...rest } = state;
  const { formId, extraFieldProps } = rest;
  const { data: forms, error: formsError } = useForms();
  const disabledLabel = useTranslate({ id: 'search_disabled_users' });
  // Memoized because `namedFields` depends on it, which in turn is a dependency of the effect in
  // `useNamedPicks`: a new array on each render would run that effect each time.
  const fields = useMemo(() => getFields(forms, formId, disabledLabel), [forms, formId, disabledLabel]);
  const namedFields = useMemo(() => getNamedFields(forms, fields, formId), [forms, fields, formId]);
  const keywordRef = useRef<HTMLInputElement>(null);

  // Stays 0 until the first search has been read, and grows by one for each further one.
  const visits = useSearchInUrl();
  const [showMoreOptions, setShowMoreOptions] = useState(false);
  // A link with `adv_has_file=1` opens the additional options, since otherwise an active filter
  // would be hidden. The effect below runs before the browser paints, so they don't visibly jump
  // open.
  const hasAdditionalOptions = Object.keys(additionalOptionsFieldLabels).some((name) => activeFields[name]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: set only when a search is read from the URL; after that, the member shows and hides them
  useLayoutEffect(() => setShowMoreOptions(hasAdditionalOptions), [visits]);
  useNamedPicks(namedFields);

  const updateFields = (fieldUpdates: typeof activeFields) =>
    dispatch({ type: SearchActionType.updateFields, fieldUpdates });
  const updateKeyword = (keyword: string) => dispatch({ type: SearchActionType.updateKeyword, keyword });
  const setFormId = (newId: number) => dispatch({ type: SearchActionType.setFormId, formId: newId });
  const setExtraFieldProps = (picks: typeof extraFieldProps) =>
    dispatch({ type: SearchActionType.setExtraFieldProps, extraFieldProps: picks });

  return (
    <SearchViewContext
      value={{
        ...search,
        ...rest,
        activeFields,
        fields,
        fieldLabels: useMemo(() => getFieldLabels(namedFields), [namedFields]),
        formOptions: useMemo(() => getFormOptions(forms), [forms]),
        formsError: forms ? undefined : formsError,
        showMoreOptions,
        keywordRef,
        onFormChange: setFormId,
        onFieldChange: ({ name, value }) => updateFields({ [name]: value }),
        onRemoveField: (name) => {
          // The form is kept in `formId`, not among the fields, so removing its chip means
          // choosing 0, the option "All".
          if (name === 'form_id_i') return setFormId(0);
          // The `txt_` entry holds the names for the same filter and must go with it: removing
          // `cc` also empties `txt_cc`.
          updateFields({ [name]: '', [`txt_${name}`]: '' });
          if (extraFieldProps[name]) setExtraFieldProps({ [name]: [] });
        },
        onKeywordChange: updateKeyword,
        onRemoveKeyword: () => {
          // The input's text is emptied by hand, in addition to the keyword in the state.
          if (keywordRef.current) keywordRef.current.value = '';
          updateKeyword('');
        },
        onFocusKeywordInput: () => keywordRef.current?.focus(),
        onToggleListType: (viewType) => dispatch({ type: SearchActionType.setListView, viewType }),
        onSortByClick: (sortType) => dispatch({ type: SearchActionType.setListSort, sortType }),
        onShowMoreOptions: ({ target }) => {
          // Hiding the options also resets them, so that no filter keeps working unseen. The
          // picked members and rooms are held apart from the field values and need their own
          // reset.
          if (!target.checked) {
            updateFields(NO_ADDITIONAL_OPTIONS);
            setExtraFieldProps({ adv_members: [], adv_loops: [] });
          }
          setShowMoreOptions(target.checked);
        },
      }}
    >
      {/* Remounted for each search that is read from the URL, since the fields only use it for their initial values. */}
      {visits > 0 && <Fragment key={visits}>{children}</Fragment>}
    </SearchViewContext>
  );
}
