import { faPersonDigging } from '@fortawesome/free-solid-svg-icons/faPersonDigging';
import { Loader } from 'app/_components/elements/NewLoader';
import { Icon } from 'app/_components/Icon/Icon';
import { SubHeader } from 'app/_components/ManagementDashboards/Components/DashboardComponents';
import { zelto } from 'app/_helpers/zelto';
import type { FormsState } from 'app/_reducers/formBuilderReducer';
import type { LegacyState } from 'app/_reducers/reducers';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { isNative } from 'app/native/isNative';
import styled from 'app/theme/styled';
import { useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { FormDefinition } from '../Utils/formDefinition';
import { asNewField } from '../Utils/formPayload';
import { CreateNewFormView } from './CreateNewFormView';
import FormFieldEditorView from './FormFieldEditorView';
import { FormsView } from './FormsView';

/** The form builder: its bar, and the view that the store names. */
export default function ViewsController() {
  const { view, currentForm, loading } = useSelector((state: LegacyState) => state.forms);
  useAddress(view, currentForm?.form_id);
  return (
    <StyledPage>
      {loading && <Loader size={150} />}
      {/* What is being written stays as it is meanwhile, since a save can fail. */}
      <StyledContent hidden={loading}>
        <SubHeader icon={<Icon icon={faPersonDigging} />} label={<Translate id="form_builder" />} />
        <CurrentView view={view} currentForm={currentForm} />
      </StyledContent>
    </StyledPage>
  );
}

function CurrentView({ view, currentForm }: Pick<FormsState, 'view' | 'currentForm'>) {
  const form = useMemo(
    () => (currentForm && view === 'clone' ? fixClonedFormInfo(currentForm) : currentForm),
    [currentForm, view],
  );
  if (view === 'create') return <CreateNewFormView />;
  if (view === 'forms' || !form) return <FormsView />;
  // A form that was just stored is edited afresh, as the server has it.
  return <FormFieldEditorView key={`${view} ${form.form_id}`} form={form} formStatus={view} />;
}

/** The address names the form that is open. Nothing reads it: every address of the form builder opens its list. */
function useAddress(view: FormsState['view'], formId = 0) {
  useEffect(() => {
    // In the phone's app, pages have no addresses of their own.
    if (isNative()) return;
    const path = view === 'edit' || view === 'clone' ? `/forms/${formId}/${view}` : '/forms';
    zelto().appRouter?.navigate?.(path);
  }, [view, formId]);
}

const fixClonedFormInfo = (form: FormDefinition): FormDefinition => ({
  ...form,
  name: `${form.name} (copy)`,
  fields: form.fields.map(asNewField),
});

const StyledPage = styled.div`
  height: 100%;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const StyledContent = styled.div`
  display: flex;
  flex-direction: column;
  height: 100%;
  overflow: hidden;
  &[hidden] {
    display: none;
  }
`;
