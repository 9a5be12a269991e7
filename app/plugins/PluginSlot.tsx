import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { usePlugins } from 'app/graphql/hooks/plugins';
import type { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import type { PluginRecord } from 'app/graphql/hooks/plugins/query/usePlugins';
import { type ReactNode, Suspense } from 'react';

type Content = (plugins: readonly PluginRecord[]) => ReactNode;

interface PluginSlotProps {
  type: PluginType;
  /** Draws `preloadable` components, so that members without such a plug-in never load them. */
  children: Content;
}

/** The place of one type of plug-in. Without one, and with one that breaks, it stays empty. */
export function PluginSlot({ type, children }: PluginSlotProps) {
  const { data: plugins } = usePlugins({ type });
  if (plugins.length === 0) return null;
  return (
    <ErrorBoundary isSilent>
      <Suspense fallback={null}>
        <Filling plugins={plugins} draw={children} />
      </Suspense>
    </ErrorBoundary>
  );
}

/** Draws inside the boundary: options that make no sense must not reach the page either. */
const Filling = ({ plugins, draw }: { plugins: readonly PluginRecord[]; draw: Content }) => draw(plugins);
