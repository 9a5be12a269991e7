import { Checkbox, CheckboxVariant } from 'app/_components/FormElements';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { useSetPluginActive, useSetPluginInactive } from 'app/graphql/hooks/plugins';
import type { ManagedPlugin } from 'app/graphql/hooks/plugins/query/useAllPlugins';

/** Switches a plug-in on and off; should that be refused, the switch goes back and a toast says why. */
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
