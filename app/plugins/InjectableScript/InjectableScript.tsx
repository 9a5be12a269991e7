import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { PluginSlot } from 'app/plugins/PluginSlot';
import { lazy } from 'react';

const Content = lazy(() => import('./InjectableScriptContent'));

export const InjectableScript = () => <PluginSlot type={PluginType.InjectableScript} Content={Content} />;
