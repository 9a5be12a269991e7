import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { PluginSlot } from 'app/plugins/PluginSlot';
import { lazy } from 'react';

const Content = lazy(() => import('./TermsAndConditionsContent'));

export const TermsAndConditions = () => <PluginSlot type={PluginType.TermsAndConditions} Content={Content} />;
