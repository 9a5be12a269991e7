/*
 * Combines the debounced SearchInput with a button that opens a filter dialog. The two filters
 * take separate paths: the text reaches the parent through onChange, while the profile fields are
 * chosen in the dialog named by modalType. This component doesn't hold that selection; it only
 * receives its size as selectedFieldsCount and shows it on the button.
 */
import { faFilter } from '@fortawesome/free-solid-svg-icons/faFilter';
import type { PhraseId } from '__generated__/phrases';
import { Glyph } from 'app/_components/Icon/Glyph';
import { type ModalType, useModal } from 'app/_components/Modals';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T4, T7Counter } from 'app/theme/typography';
import { SearchInput } from './SearchInput';

interface InputWithProfileFilterProps {
  /** Called with the text after a debounce. */
  onChange: (text: string) => void;
  /** The number of profile fields in the filter. */
  selectedFieldsCount: number;
  /** The dialog that selects the profile fields. */
  modalType: FilterModal;
  inputPlaceholderId?: PhraseId;
  hideProfileFilter?: boolean;
  /** Shows a button that clears the field. */
  canClear?: boolean;
}

/**
 * The dialogs that can be opened with only a title, since the button passes them empty props.
 */
type FilterModal = ModalType.learnersFilter | ModalType.taskUserFilter | ModalType.trainingDashboardLearners;

/** Filters a list of members by name and, in a dialog, by profile fields. */
export function InputWithProfileFilter({
  onChange,
  selectedFieldsCount,
  modalType,
  inputPlaceholderId,
  hideProfileFilter = false,
  canClear,
}: InputWithProfileFilterProps) {
  const { openModal } = useModal();
  const filterLabel = useTranslate({ id: 'filter_learners' });
  // The heading of the dialog, not of this field. It is handed to openModal on a click.
  const title = (
    <StyledTitle>
      <Glyph icon={faFilter} />
      <T4>
        <Translate id="filter_learners" />
      </T4>
    </StyledTitle>
  );
  // The button is passed as a child so that SearchInput places it at the end of the field, after
  // the clear button. Its accessible name includes the count: with 3 fields it is the label
  // followed by 3, and with 0 the count becomes an empty string and the trailing space is trimmed.
  // The badge is left out at 0 too.
  return (
    <SearchInput onChange={onChange} placeholderId={inputPlaceholderId} canClear={canClear}>
      {!hideProfileFilter && (
        <StyledButton
          type="button"
          aria-label={[filterLabel, selectedFieldsCount || ''].join(' ').trim()}
          title={filterLabel}
          onClick={() => openModal(modalType, { title }, {})}
        >
          <Glyph icon={faFilter} />
          {selectedFieldsCount > 0 && <StyledBadge>{selectedFieldsCount}</StyledBadge>}
        </StyledButton>
      )}
    </SearchInput>
  );
}

const StyledTitle = styled.span`
  display: flex;
  align-items: center;
  gap: 0.5rem;
`;

/**
 * The width equals the 2.5rem that SearchInput reserves for a button at the end of its text. The
 * relative position anchors the badge to the button's corner.
 */
const StyledButton = styled.button`
  ${bareButton}
  position: relative;
  display: flex;
  align-items: center;
  justify-content: center;
  width: 2.5rem;
  height: 2.5rem;
  border-radius: 0.375rem;
  ${innerFocusRing}
`;

const StyledBadge = styled(T7Counter)`
  position: absolute;
  top: 0.125rem;
  inset-inline-end: 0.125rem;
  padding: 0.125rem 0.25rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[600]};
  color: ${({ theme }) => theme.color.white};
  pointer-events: none;
`;
