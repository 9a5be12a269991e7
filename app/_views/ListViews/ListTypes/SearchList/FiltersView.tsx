/*
 * Renders the form that sets up a search: a select for the form, then the search fields and the
 * additional options. The choice is kept in the search view context, so the select is controlled:
 * a change goes out through onFormChange and comes back as formId. A forms error appears above the
 * select without replacing it.
 */
import { Error as ErrorBox } from 'app/_components/elements';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Select } from 'app/_components/FormElements';
import { useSearchViewContextState } from 'app/_views/ListViews/Context/SearchViewContext';
import {
  AdditionalFilterOptions,
  SearchFields,
} from 'app/_views/ListViews/ListFilterComponents/SearchFields';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { StyledLabel, StyledView } from './styledComponents';

/** Selects what to search for, and the filters for it. */
export function FiltersView() {
  // A select reports its value as a string, so onChange converts it: picking the option "7" calls
  // onFormChange(7).
  const { formOptions, formsError, formId, onFormChange } = useSearchViewContextState();
  const label = useTranslate({ id: 'type' });
  return (
    <ErrorBoundary>
      <StyledView>
        <StyledLabel as="p">
          <Translate id="filter_options" />
        </StyledLabel>
        {formsError && <ErrorBox error={formsError} />}
        <Select
          padded
          aria-label={label}
          options={formOptions}
          value={formId}
          onChange={({ target }) => onFormChange(Number(target.value))}
        />
        <SearchFields />
        <AdditionalFilterOptions />
      </StyledView>
    </ErrorBoundary>
  );
}
