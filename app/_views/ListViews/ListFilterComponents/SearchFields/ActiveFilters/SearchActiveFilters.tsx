/*
 * Reads the current search from the context and turns it into chips: keyword, form, then the other
 * active fields. Removing a chip passes its name to `onRemoveField`, and the chips follow from the
 * context's new state.
 */
import { useSearchViewContextState } from 'app/_views/ListViews/Context/SearchViewContext';
import { hasChip } from 'app/_views/ListViews/Context/SearchViewContext/filterFields';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { FieldChip } from './FilterChips/FieldChip';
import { KeywordChip } from './FilterChips/KeywordChip';
import { StyledChips } from './StyledChips';

/** The active filters of the search as chips, which can be removed one by one. */
export function SearchActiveFilters() {
  const { activeFields, extraFieldProps, fieldLabels, formId, formOptions, keyword, onRemoveField } =
    useSearchViewContextState();
  // If no option has exactly this id, `form` is undefined and the form chip is left out. The
  // option with value 0 gets a chip that can't be removed.
  const form = formOptions.find(({ value }) => value === formId);
  return (
    <StyledChips>
      {keyword && <KeywordChip keyword={keyword} />}
      {form && (
        <FieldChip
          name="form_id_i"
          label={<Translate id="type" />}
          value={form.label}
          onClick={onRemoveField}
          secondary
          hideRemove={form.value === 0}
        />
      )}
      {Object.entries(activeFields)
        .filter(hasChip)
        .map(([name, value]) => {
          // Entity filters store only ids, so the labels of the picked entities are shown instead.
          // Labels A and B become "A||B", which the chip displays as "A OR B". With no picks, the
          // result is undefined or empty, and the stored value is shown.
          const picks = extraFieldProps[name]?.map(({ label }) => label).join('||');
          return (
            <FieldChip
              key={name}
              name={name}
              label={fieldLabels[name] || name}
              value={picks || value}
              onClick={onRemoveField}
            />
          );
        })}
    </StyledChips>
  );
}
