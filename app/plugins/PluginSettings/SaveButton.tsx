/*
 * Saves the settings form: it checks the fields, locks the form, merges the edits with the current
 * record, sends the update and then closes the form. A failure in either request skips the success
 * message and the closing.
 */
import { faFloppyDisk } from '@fortawesome/free-solid-svg-icons/faFloppyDisk';
import { Button } from 'app/_components/FormElements';
import { showUnfinished } from 'app/_components/FormElements/useUnfinishedText';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { useUpdatePlugin } from 'app/graphql/hooks/plugins/mutations/useUpdatePlugin';
import { useSnackbar } from 'notistack';
import type { MouseEvent, RefObject } from 'react';
import { usePluginSettings } from './PluginSettingsContext';

interface SaveButtonProps {
  fields: RefObject<Element | null>;
  /** Closes the form after saving. */
  onCancel?: (event: MouseEvent) => void;
  /** While saving, the form is read-only. */
  isSaving: boolean;
  setSaving: (isSaving: boolean) => void;
}

/** Only rendered while there are unsaved changes. */
export function SaveButton({ fields, onCancel, isSaving, setSaving }: SaveButtonProps) {
  const { pluginId, mergeWithCurrent, type, hasChanged, hasACLChanged, isUploading } = usePluginSettings();
  const { updatePlugin } = useUpdatePlugin({ pluginId });
  const { enqueueSnackbar } = useSnackbar();
  const toastFailure = useFailureToast();
  if (!hasChanged) return null;

  const save = async (event: MouseEvent) => {
    // Comes before the lock, so the form stays usable when fields still have to be completed.
    if (showUnfinished(fields.current)) return;
    setSaving(true);
    try {
      const { options, acl } = await toastFailure(mergeWithCurrent());
      // Picks the three fields of the rule, so that extras such as the __typename that Apollo adds
      // to query results aren't sent along.
      const { security, includeUserGroupIds, excludeUserGroupIds } = acl;
      // The type is left out unless the plug-in gets a new one, and the rule unless hasACLChanged
      // is set, so saving only options doesn't write the rule.
      await toastFailure(
        updatePlugin({
          options,
          ...(type && { type }),
          ...(hasACLChanged && { acl: { security, includeUserGroupIds, excludeUserGroupIds } }),
        }),
      );
      enqueueSnackbar('Plugin successfully updated');
      onCancel?.(event);
    } catch {
      // A toast has shown the error, and the changes are still in the form.
    } finally {
      // Runs after a failure too, since the form would otherwise stay inert.
      setSaving(false);
    }
  };
  return (
    <Button
      width="auto"
      text="Save"
      rightIcon={faFloppyDisk}
      loading={isSaving || isUploading}
      disabled={isUploading}
      onClick={(event) => void save(event)}
    />
  );
}
