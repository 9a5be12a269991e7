import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { FieldChip } from './FilterChips/FieldChip';
import { KeywordBase } from './FilterChips/KeywordBase';

interface ActiveFiltersViewOnlyProps {
  selectedForm?: string | null;
  keyword?: string | null;
  /** One for each further filter, by its name. */
  [filter: string]: unknown;
}

/** What a saved search looks for. */
export function ActiveFiltersViewOnly({ selectedForm, keyword, ...filters }: ActiveFiltersViewOnlyProps) {
  return (
    <StyledChips>
      {keyword && <KeywordBase keyword={keyword} />}
      {selectedForm && <FieldChip label={<Translate id="type" />} value={selectedForm} secondary />}
      {Object.entries(filters)
        .filter(([, value]) => value)
        .map(([name, value]) => (
          <FieldChip key={name} label={name} value={value} />
        ))}
    </StyledChips>
  );
}

const StyledChips = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0.25rem;
  min-width: 0;
`;
