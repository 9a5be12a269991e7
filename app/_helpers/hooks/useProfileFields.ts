import { useForm } from 'app/graphql/hooks/forms';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { useMemo } from 'react';

/** A field of the members' profiles that people can be found by. */
export interface ProfileFieldOption {
  label: string;
  /** The field's name in the form. */
  value: string;
}

/** The fields of the organisation's profiles; none while they aren't known. */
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
