import { faCirclePlus } from '@fortawesome/free-solid-svg-icons/faCirclePlus';
import { deleteForm, previewForm, setFormBuilderView } from 'app/_actions/formBuilderActions';
import { openModal } from 'app/_actions/modalActions';
import { Button } from 'app/_components/FormElements/NewButton';
import type { LegacyDispatch, LegacyState } from 'app/_reducers/reducers';
import { Translate, useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { isNative } from 'app/native/isNative';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import { useDispatch, useSelector } from 'react-redux';
import { FormTypeContainer } from '../Components/Main/FormTypeContainer';
import { RoomsOfForm } from '../Components/Main/RoomsOfForm';
import type { FormDefinition } from '../Utils/formDefinition';
import { roomsOf, withTitle } from '../Utils/formPayload';

/** The app keeps some forms to itself, but everybody's profile can be shaped. */
const isListed = ({ form_type_name, folder_creation_permissions }: FormDefinition) =>
  form_type_name === 'profile' || folder_creation_permissions !== 'system';

/** The list of forms, with what can be done to each. */
export function FormsView() {
  const { translate } = useTranslation();
  const dispatch = useDispatch<LegacyDispatch>();
  const forms = useSelector((state: LegacyState) => state.forms.forms).filter(isListed);

  const confirm = (title: string, body: React.ReactNode, buttonFunc: () => void) =>
    dispatch(openModal('CONFIRM', { title, body, buttonText: translate('confirm'), buttonFunc }));

  const edit = (form: FormDefinition) => {
    const open = () => dispatch(setFormBuilderView('edit', { currentForm: form }));
    if (form.form_type_name === 'profile')
      confirm(translate('edit'), 'Editing this form may cause issues and data loss.', open);
    else if (roomsOf(form).length > 0) confirm(translate('edit'), <RoomsOfForm form={form} />, open);
    else open();
  };
  const remove = ({ name, form_id = 0 }: FormDefinition) =>
    confirm(
      translate('delete'),
      translate('delete_form_message', { form_name: name }),
      () => void dispatch(deleteForm(form_id)),
    );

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
        {forms.map((form) => (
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

const StyledList = styled.ul`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
  margin: 0;
  padding: 0;
  list-style: none;
`;
