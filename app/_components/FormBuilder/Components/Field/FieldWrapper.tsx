/*
 * Draws one row of the form editor around the content that its caller passes as children. The row
 * holds no state of its own: the checkbox shows the `required` prop, so a click changes nothing on
 * screen until the parent handles `onRequire` and renders again. Each control depends on its
 * handler, which lets a caller lock a field by leaving handlers out.
 */
import { faArrowDown } from '@fortawesome/free-solid-svg-icons/faArrowDown';
import { faArrowUp } from '@fortawesome/free-solid-svg-icons/faArrowUp';
import { faPencil } from '@fortawesome/free-solid-svg-icons/faPencil';
import { faTrash } from '@fortawesome/free-solid-svg-icons/faTrash';
import { Checkbox } from 'app/_components/FormElements/NewCheckbox';
import { Icon } from 'app/_components/Icon/Icon';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import type { ReactNode } from 'react';

/**
 * Doubles as the key type of `onMove`, so a new direction there would also need its own button
 * below.
 */
export type Direction = 'up' | 'down';

interface FieldWrapperProps {
  /**
   * Shown untranslated as the heading and repeated in `data-field`, so the row can be found in the
   * DOM by its field.
   */
  name: string;
  /**
   * Has no effect without `onRequire`, as the checkbox is then not rendered.
   */
  required?: boolean;
  /** Without a handler, the button isn't shown. */
  onEdit?: () => void;
  /**
   * Reaches the button through `onFirstClick`, unlike the other handlers, which are passed on
   * directly.
   */
  onRemove?: () => void;
  /**
   * Receives the state after the click, so true means that the field has just been ticked.
   */
  onRequire?: (isRequired: boolean) => void;
  /**
   * A first row would pass only `down`. An empty object still renders the column, without arrows,
   * and so keeps its width; undefined drops the column.
   */
  onMove?: Partial<Record<Direction, () => void>>;
  children: ReactNode;
}

/** A row of the form editor: the field's name, its buttons, and the content for its type. */
export function FieldWrapper({
  name,
  required = false,
  onEdit,
  onRemove,
  onRequire,
  onMove,
  children,
}: FieldWrapperProps) {
  const { translate } = useTranslation();
  // The tabIndex of -1 lets a script focus the row while the Tab key skips it.
  return (
    <StyledRow data-field={name} tabIndex={-1}>
      <StyledField>
        <StyledHeading>
          <StyledName>{name}</StyledName>
          {onEdit && <StyledEdit icon={faPencil} label={translate('edit_labels')} onClick={onEdit} />}
          {onRemove && (
            // A double click that removes a choice of the field above can hit this button.
            <StyledRemove icon={faTrash} label={translate('delete')} onClick={onFirstClick(onRemove)} />
          )}
        </StyledHeading>
        {children}
        {onRequire && (
          <Checkbox
            inlineLabel
            noBorder
            tertiary
            label={translate('required')}
            checked={required}
            onChange={(_event, checked) => onRequire(checked)}
          />
        )}
      </StyledField>
      {onMove && (
        <StyledMoves data-moves>
          {onMove.up && <Icon icon={faArrowUp} label={translate('move_up')} onClick={onMove.up} />}
          {onMove.down && <Icon icon={faArrowDown} label={translate('move_down')} onClick={onMove.down} />}
        </StyledMoves>
      )}
    </StyledRow>
  );
}

const StyledRow = styled.li`
  display: flex;
  gap: 0.5rem;
  padding: 0.5rem 0.5rem 0.5rem 1rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme }) => theme.color.neutral[600]};
  ${focusRing}
`;

/**
 * Without the zero min-width, a long unbroken text would keep this flex item from shrinking and
 * push the arrows out.
 */
const StyledField = styled.div`
  display: flex;
  flex-direction: column;
  flex: 1;
  gap: 0.25rem;
  min-width: 0;
`;

const StyledHeading = styled.div`
  display: flex;
  align-items: center;
`;

const StyledName = styled(T4)`
  min-width: 0;
  overflow-wrap: anywhere;
`;

const StyledEdit = styled(Icon)`
  color: ${({ theme }) => theme.color.accentText};
  font-size: 1rem;
`;

/**
 * The auto margin takes up the free space in the heading, so this button sits at the far end, away
 * from the edit button.
 */
const StyledRemove = styled(Icon)`
  margin-inline-start: auto;
  color: light-dark(#c62828, #ff8a80);
  font-size: 1rem;
`;

const StyledMoves = styled.div`
  display: flex;
  flex-direction: column;
  justify-content: space-evenly;
  width: 2.5rem;
`;
