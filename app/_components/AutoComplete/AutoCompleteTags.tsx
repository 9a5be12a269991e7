import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import type { AutocompleteRenderValueGetItemProps } from '@mui/material/Autocomplete';
import { Glyph } from 'app/_components/Icon/Glyph';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { AutoCompleteOption } from './AutoCompleteOption';

interface TagLimits {
  limitSelectOption: number;
  hideSelected: boolean;
}

interface AutoCompleteTagsProps extends TagLimits {
  options: readonly SearchEntity[];
  getItemProps: AutocompleteRenderValueGetItemProps<true>;
}

/** The chips of the selected options. */
export function AutoCompleteTags({ options, getItemProps, ...limits }: AutoCompleteTagsProps) {
  return options.map((option, index) => {
    const { key, ...item } = getItemProps({ index });
    return <TagItem key={key} option={option} {...item} {...limits} />;
  });
}

type TagItemProps = TagLimits & { option: SearchEntity } & Omit<
    ReturnType<AutocompleteRenderValueGetItemProps<true>>,
    'key'
  >;

function TagItem({ option, limitSelectOption, hideSelected, disabled, onDelete, ...chip }: TagItemProps) {
  if (hideSelected) return null;
  const isLocked = disabled || limitSelectOption === 1;
  return (
    <StyledTag {...chip} isLocked={isLocked}>
      <AutoCompleteOption option={option} listOption={false} />
      {!isLocked && (
        // Not in the tab order: the chips are reached with the arrow keys.
        <StyledCross
          type="button"
          tabIndex={-1}
          aria-label={`Remove ${option.label}`}
          onClick={onFirstClick(onDelete)}
        >
          <Glyph icon={faXmark} />
        </StyledCross>
      )}
    </StyledTag>
  );
}

const StyledTag = styled('div', { shouldForwardProp: (name) => name !== 'isLocked' })<{ isLocked: boolean }>`
  display: flex;
  align-items: center;
  gap: 0.375rem;
  box-sizing: border-box;
  min-width: 0;
  max-width: 100%;
  height: 2rem;
  /* Overrides Material UI's margin, which would add to the field's gap. */
  && {
    margin: 0;
  }
  padding-inline: 0.5rem ${({ isLocked }) => (isLocked ? '0.5rem' : 0)};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme }) => theme.color.neutral[600]};
  ${focusRing}
  &:hover {
    background: ${({ theme, isLocked }) => (isLocked ? theme.color.white : theme.color.neutral[50])};
  }
`;

const StyledCross = styled.button`
  ${bareButton}
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  width: 2rem;
  height: 2rem;
  font-size: 1rem;
`;
