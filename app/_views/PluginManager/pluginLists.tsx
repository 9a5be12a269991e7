/*
 * Builds the three searchable lists by wrapping a card component in an error boundary and then in
 * the search list.
 */
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import type { ManagedPlugin } from 'app/graphql/hooks/plugins/query/useAllPlugins';
import type { ComponentType } from 'react';
import { LegacyPluginCard } from './LegacyPluginCard';
import { MenuLinkPluginCard } from './MenuLinkPluginCard';
import { RedesignPluginCard } from './RedesignPluginCard';
import { withSearchPlugin } from './withSearchPlugin';

/** Each plug-in has its own error boundary, so that an invalid record doesn't break the list. */
const listOf = (Card: ComponentType<{ plugin: ManagedPlugin }>) =>
  withSearchPlugin(({ plugin }) => (
    <ErrorBoundary>
      <Card plugin={plugin} />
    </ErrorBoundary>
  ));

/**
 * The lists are created once, at module level. Calling `listOf` during a render would give React a
 * new component type each time, and remounting would lose the search text and form input.
 */
export const MenuLinkPlugins = listOf(MenuLinkPluginCard);
export const RedesignPlugins = listOf(RedesignPluginCard);
export const LegacyPlugins = listOf(LegacyPluginCard);
