/*
 * Shows one plug-in with its icon, id, type and description, and its settings form while that is
 * open. The card holds no state of its own: the pencil and the form's cancel callback write to the
 * open-forms context, and the card then renders from what the context says.
 */
import { Icon } from 'app/_components/Icon';
import type { ManagedPlugin } from 'app/graphql/hooks/plugins/query/useAllPlugins';
import type { PluginOptions } from 'app/plugins/PluginSettings/PluginSettingsContext';
import { T6 } from 'app/theme/typography';
import { ActivePluginSwitch } from './ActivePluginSwitch';
import { EditPencil, SettingsForm, StyledCard, StyledHeader, StyledTitle } from './cardParts';
import { useOpenFormsContext } from './OpenFormsContext';
import { OTHER_ICON, pluginTypeIconMap } from './pluginTypeIconMap';

export function RedesignPluginCard({ plugin }: { plugin: ManagedPlugin }) {
  const { id, type, description, options, acl } = plugin;
  const forms = useOpenFormsContext();
  // The lookup uses the type as well as the id: if the form was opened for `TypeA 5` and the
  // plug-in becomes `TypeB 5`, it counts as closed. The pencil is hidden while the form is open,
  // so it can't add the same entry again.
  const isOpen = forms.isOpen(plugin);
  return (
    <StyledCard>
      <StyledHeader>
        <Icon icon={pluginTypeIconMap[type] ?? OTHER_ICON} />
        <StyledTitle>
          <T6>ID: {id}</T6>
        </StyledTitle>
        {!isOpen && <EditPencil onClick={() => forms.setOpen(plugin, true)} />}
        <ActivePluginSwitch plugin={plugin} />
      </StyledHeader>
      <div>
        <T6>Type: {type}</T6>
      </div>
      <div>
        <T6>Description: {description}</T6>
      </div>
      {isOpen && (
        <SettingsForm
          formType={type}
          pluginId={id}
          options={options as PluginOptions | null}
          acl={acl}
          onCancel={() => forms.setOpen(plugin, false)}
        />
      )}
    </StyledCard>
  );
}
