import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { usePlugins } from 'app/graphql/hooks/plugins';
import type { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import type { PluginRecord } from 'app/graphql/hooks/plugins/query/usePlugins';
import { type ReactNode, Suspense } from 'react';

type Content = (plugins: readonly PluginRecord[]) => ReactNode;

interface PluginSlotProps {
  type: PluginType;
  /** Render `preloadable` components here, so that members without such a plug-in never load them. */
  children: Content;
}

/** The place on a page for one type of plug-in. It stays empty without an active plug-in, or if the plug-in throws. */
export function PluginSlot({ type, children }: PluginSlotProps) {
  const { data: plugins } = usePlugins({ type });
  if (plugins.length === 0) return null;
  return (
    <ErrorBoundary isSilent>
      <Suspense fallback={null}>
        <Filling plugins={plugins} render={children} />
      </Suspense>
    </ErrorBoundary>
  );
}

/** Rendered inside the error boundary, since invalid options can already throw here. */
const Filling = ({ plugins, render }: { plugins: readonly PluginRecord[]; render: Content }) =>
  render(plugins);
