import { faPersonDigging } from '@fortawesome/free-solid-svg-icons/faPersonDigging';
import type { FormDefinition } from 'app/_components/FormBuilder/Utils/formDefinition';
import { asNewField } from 'app/_components/FormBuilder/Utils/formPayload';
import { Icon } from 'app/_components/Icon/Icon';
import { WorkScreen } from 'app/_components/LegacyLayout/WorkScreen';
import { SubHeader } from 'app/_components/ManagementDashboards/Components/DashboardComponents';
import { zelto } from 'app/_helpers/zelto';
import type { FormsState } from 'app/_reducers/formBuilderReducer';
import type { LegacyState } from 'app/_reducers/reducers';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { isNative } from 'app/native/isNative';
import { useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { CreateNewFormView } from './CreateNewFormView';
import FormFieldEditorView from './FormFieldEditorView';
import { FormsView } from './FormsView';

/** The form builder: its header, and the view that the store selects. */
export default function ViewsController() {
  const { view, currentForm, loading } = useSelector((state: LegacyState) => state.forms);
  useFormUrl(view, currentForm?.form_id);
  return (
    <WorkScreen isWaiting={loading}>
      <SubHeader icon={<Icon icon={faPersonDigging} />} label={<Translate id="form_builder" />} />
      <CurrentView view={view} currentForm={currentForm} />
    </WorkScreen>
  );
}

function CurrentView({ view, currentForm }: Pick<FormsState, 'view' | 'currentForm'>) {
  const form = useMemo(
    () => (currentForm && view === 'clone' ? fixClonedFormInfo(currentForm) : currentForm),
    [currentForm, view],
  );
  if (view === 'create') return <CreateNewFormView />;
  if (view === 'forms' || !form) return <FormsView />;
  // The key remounts the editor after a new form was saved, so that it uses the server's version.
  return <FormFieldEditorView key={`${view} ${form.form_id}`} form={form} formStatus={view} />;
}

/** Shows the open form in the URL. The URL isn't read: it always opens the list. */
function useFormUrl(view: FormsState['view'], formId = 0) {
  useEffect(() => {
    // The phone app has no URLs.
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
