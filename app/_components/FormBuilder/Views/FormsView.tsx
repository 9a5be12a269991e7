/*
 * Lists the forms held in the Redux store and turns the clicks on each entry into dispatched
 * actions. Creating, editing and cloning change only the view and the current form in the store;
 * the views controller reads both and renders the matching screen in place of this list. Deleting
 * waits for a confirmation, and so does editing a form that is the profile form or is used by
 * rooms. Forms that fail `isListed` stay in the store and are left out only when rendering.
 */
import { faCirclePlus } from '@fortawesome/free-solid-svg-icons/faCirclePlus';
import { deleteForm, getForms, previewForm, setFormBuilderView } from 'app/_actions/formBuilderActions';
import { confirmFirst } from 'app/_actions/modalActions';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { FormTypeContainer } from 'app/_components/FormBuilder/Components/Main/FormTypeContainer';
import { RoomsOfForm } from 'app/_components/FormBuilder/Components/Main/RoomsOfForm';
import { StyledList } from 'app/_components/FormBuilder/Components/StyledList';
import type { FormDefinition } from 'app/_components/FormBuilder/Utils/formDefinition';
import { roomsOf, withTitle } from 'app/_components/FormBuilder/Utils/formPayload';
import { Button } from 'app/_components/FormElements/NewButton';
import type { LegacyDispatch, LegacyState } from 'app/_reducers/reducers';
import { Translate, useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { isNative } from 'app/native/isNative';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import { useDispatch, useSelector } from 'react-redux';

/** Hides the app's own forms, except the one for profiles. */
const isListed = ({ form_type_name, folder_creation_permissions }: FormDefinition) =>
  form_type_name === 'profile' || folder_creation_permissions !== 'system';

/** The list of forms with their actions. */
export function FormsView() {
  const { translate } = useTranslation();
  const dispatch = useDispatch<LegacyDispatch>();
  const { forms, failure } = useSelector((state: LegacyState) => state.forms);

  // The order of the cases matters: a profile form that also has rooms gets the warning about data
  // loss, not the list of its rooms. `open` runs at once only when neither case applies; otherwise
  // it is handed to the dialog as its callback.
  const edit = (form: FormDefinition) => {
    const open = () => dispatch(setFormBuilderView('edit', { currentForm: form }));
    if (form.form_type_name === 'profile')
      dispatch(confirmFirst(translate('edit'), 'Editing this form may cause issues and data loss.', open));
    else if (roomsOf(form).length > 0)
      dispatch(confirmFirst(translate('edit'), <RoomsOfForm form={form} />, open));
    else open();
  };
  // A form without an id is passed on as 0, so `deleteForm` gets a number in either case.
  const remove = ({ name, form_id = 0 }: FormDefinition) => {
    const question = translate('delete_form_message', { form_name: name });
    dispatch(confirmFirst(translate('delete'), question, () => void dispatch(deleteForm(form_id))));
  };

  // A failure takes over the screen only while the store has no forms, so a failed reload leaves
  // an earlier list usable. The check uses the unfiltered forms: if the store holds only hidden
  // ones, the result is an empty list, not the error.
  if (failure && forms.length === 0)
    return <FailedLoad error={{ message: failure }} onRetry={() => dispatch(getForms())} />;
  return (
    <StyledScreen>
      <StyledHeading>
        <T4 as="h2">
          <Translate id="your_forms" />
        </T4>
        {!isNative() && (
          <Button
            width="auto"
            leftIcon={faCirclePlus}
            text={<Translate id="create_new" />}
            onClick={() => dispatch(setFormBuilderView('create'))}
          />
        )}
      </StyledHeading>
      <StyledList>
        {forms.filter(isListed).map((form) => (
          <FormTypeContainer
            key={form.form_id}
            form={form}
            previewHandler={() => dispatch(previewForm(form.name, withTitle(form), form.options))}
            editHandler={() => edit(form)}
            cloneHandler={() => dispatch(setFormBuilderView('clone', { currentForm: form }))}
            deleteHandler={() => remove(form)}
          />
        ))}
      </StyledList>
    </StyledScreen>
  );
}

const StyledScreen = styled.div`
  flex: 1;
  padding: 1rem;
  overflow-y: auto;
`;

const StyledHeading = styled.div`
  display: flex;
  align-items: center;
  justify-content: space-between;
  margin-bottom: 1rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  h2 {
    margin: 0;
  }
`;
