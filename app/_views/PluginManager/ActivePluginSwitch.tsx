import { Checkbox, CheckboxVariant } from 'app/_components/FormElements';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { useSetPluginActive, useSetPluginInactive } from 'app/graphql/hooks/plugins';
import type { ManagedPlugin } from 'app/graphql/hooks/plugins/query/useAllPlugins';

/** Turns a plug-in on or off. If the server rejects the change, the switch returns and a toast shows the reason. */
export function ActivePluginSwitch({ plugin: { id, active } }: { plugin: ManagedPlugin }) {
  const { setPluginActive } = useSetPluginActive({ pluginId: id });
  const { setPluginInactive } = useSetPluginInactive({ pluginId: id });
  const toastFailure = useFailureToast();
  const toggle = (checked: boolean) => {
    void toastFailure<unknown>(checked ? setPluginActive() : setPluginInactive());
  };
  return (
    <Checkbox
      inlineLabel
      label="active"
      variant={CheckboxVariant.switch}
      checked={active}
      onChange={(_event, checked) => toggle(checked)}
    />
  );
}
