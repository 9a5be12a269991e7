/*
 * Renders one form as a list item, with its texts on one side and its ID and action icons on the
 * other. Which icons appear follows from three checks: whether the app runs natively, whether the
 * form is a profile, and whether rooms use it. The component changes nothing itself; a click only
 * calls the matching handler from the parent.
 */
import { faClone } from '@fortawesome/free-solid-svg-icons/faClone';
import { faEye } from '@fortawesome/free-solid-svg-icons/faEye';
import { faPencil } from '@fortawesome/free-solid-svg-icons/faPencil';
import { faTrash } from '@fortawesome/free-solid-svg-icons/faTrash';
import type { FormDefinition } from 'app/_components/FormBuilder/Utils/formDefinition';
import { roomsOf } from 'app/_components/FormBuilder/Utils/formPayload';
import { Icon } from 'app/_components/Icon/Icon';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { isNative } from 'app/native/isNative';
import styled from 'app/theme/styled';
import { T4, T6 } from 'app/theme/typography';

interface FormTypeContainerProps {
  form: FormDefinition;
  /**
   * None of the handlers is given the form, so the parent has to bind each one to the form of this
   * row.
   */
  previewHandler: () => void;
  editHandler: () => void;
  cloneHandler: () => void;
  /**
   * Can only be called for a form that `roomsOf` finds in no room, because the icon is absent
   * otherwise.
   */
  deleteHandler: () => void;
}

/** A form in the list, with its actions. */
export function FormTypeContainer({
  form,
  previewHandler,
  editHandler,
  cloneHandler,
  deleteHandler,
}: FormTypeContainerProps) {
  const { translate } = useTranslation();
  const { name, form_type_name, description, form_id } = form;
  // Preview is the one action that doesn't test this flag, so it is all that remains in the native
  // app.
  const canEdit = !isNative();
  // A profile form can be edited, but neither cloned nor deleted.
  const isProfile = form_type_name === 'profile';
  // Outside the native app, a custom form without rooms gets four icons. Once a room uses it,
  // delete goes and three are left; a profile form has two.
  return (
    <StyledRow aria-label={name}>
      <StyledText>
        <T4>{name}</T4>
        <T6>Form Type: {form_type_name || 'custom'}</T6>
        <StyledDescription>{description}</StyledDescription>
      </StyledText>
      <StyledSide>
        <T6>Form ID: {form_id}</T6>
        <StyledActions>
          <Icon icon={faEye} label={translate('preview')} onClick={previewHandler} />
          {canEdit && <Icon icon={faPencil} label={translate('edit')} onClick={editHandler} />}
          {canEdit && !isProfile && <Icon icon={faClone} label={translate('clone')} onClick={cloneHandler} />}
          {canEdit && !isProfile && roomsOf(form).length === 0 && (
            <StyledDelete icon={faTrash} label={translate('delete')} onClick={deleteHandler} />
          )}
        </StyledActions>
      </StyledSide>
    </StyledRow>
  );
}

const StyledRow = styled.li`
  display: flex;
  justify-content: space-between;
  gap: 1rem;
  min-height: 4.25rem;
  padding: 1rem;
  border-inline-start: 8px solid ${({ theme }) => theme.color.primary};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const StyledText = styled.div`
  display: flex;
  flex-direction: column;
  min-width: 0;
  overflow-wrap: anywhere;
`;

const StyledDescription = styled.span`
  font-size: 0.8rem;
`;

/**
 * Keeps its full width, so a long name or description wraps instead of squeezing the icons.
 */
const StyledSide = styled.div`
  display: flex;
  flex-direction: column;
  flex: none;
  align-items: flex-end;
  justify-content: space-between;
`;

const StyledActions = styled.div`
  display: flex;
  color: ${({ theme }) => theme.color.accentText};
`;

const StyledDelete = styled(Icon)`
  color: light-dark(#c62828, #ff8a80);
`;
