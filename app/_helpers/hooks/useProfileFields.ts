import { useForm } from 'app/graphql/hooks/forms';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { useMemo } from 'react';

/** A profile field that members can be filtered by. */
export interface ProfileFieldOption {
  label: string;
  /** The field's name in the form. */
  value: string;
}

/** The fields of the tenant's member profiles. Empty until they have loaded. */
export function useProfileFields() {
  const { profile_form_id: formId } = useAppSettings();
  const fields = useForm({ formId }).data?.fields;
  const profileFields = useMemo(
    () =>
      (fields ?? []).map(
        ({ label, name }): ProfileFieldOption => ({ label: label?.input ?? '', value: name }),
      ),
    [fields],
  );
  return { profileFields };
}
