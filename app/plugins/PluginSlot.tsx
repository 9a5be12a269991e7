import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { usePlugins } from 'app/graphql/hooks/plugins';
import type { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import type { PluginRecord } from 'app/graphql/hooks/plugins/query/usePlugins';
import { type ComponentType, Suspense } from 'react';

interface PluginSlotProps {
  type: PluginType;
  /** Lazy, so that members without such a plug-in never load it. */
  Content: ComponentType<{ plugins: readonly PluginRecord[] }>;
}

/** The place of one type of plug-in. Without one, and with one that breaks, it stays empty. */
export function PluginSlot({ type, Content }: PluginSlotProps) {
  const { data: plugins } = usePlugins({ type });
  if (plugins.length === 0) return null;
  return (
    <ErrorBoundary isSilent>
      <Suspense fallback={null}>
        <Content plugins={plugins} />
      </Suspense>
    </ErrorBoundary>
  );
}
