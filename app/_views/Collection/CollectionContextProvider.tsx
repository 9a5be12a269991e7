/*
 * Finds the route's collection in the menu and provides its name, icon and cards through a
 * context. The collection and its items are all entries of menuItems: the collection's config
 * refers to items by id, and cardOf turns each entry that is found into a card.
 */
import { useMenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { asWrapper } from 'app/_helpers/asWrapper';
import type { MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import { useRouteParams } from 'app/navigation/routeParams';
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { type CollectionItem, CollectionLinkType } from './types';

interface CollectionContextValue extends Pick<CollectionItem, 'iconName' | 'iconUrl' | 'name'> {
  items: readonly CollectionItem[];
}

const CollectionContext = createContext<CollectionContextValue>({ items: [] });

export const useCollectionContext = () => useContext(CollectionContext);

/** Provides the collection of the URL. Leaves out items that aren't in the member's menu. */
function CollectionContextProvider({ children }: { children: ReactNode }) {
  const { collectionName = '' } = useRouteParams();
  const { menuItems } = useMenuContext();
  const value = useMemo(() => {
    // A name that the menu lacks gives no name and no items instead of an error.
    const { value: name, iconName, iconUrl, config } = menuItems[collectionName] ?? {};
    // An empty array makes flatMap drop an id without a menu entry.
    const items = (config?.items ?? []).flatMap(({ id, hideFolders = false }) => {
      const item = menuItems[id];
      return item ? [cardOf(item, hideFolders || config?.globalHideFolders === true)] : [];
    });
    return { name, iconName, iconUrl, items };
  }, [menuItems, collectionName]);
  return <CollectionContext value={value}>{children}</CollectionContext>;
}

export const withCollectionProvider = asWrapper(CollectionContextProvider);

function cardOf(item: MenuTreeItem, hideFolders: boolean): CollectionItem {
  const { id, value: name, iconName, iconUrl, href, linkFormType } = item;
  // Hiding folders, for this item or the whole collection, turns a card into a plain link. Plugins
  // are links in any case.
  const isLink = hideFolders || linkFormType === 'plugin';
  const linkType = isLink ? CollectionLinkType.link : CollectionLinkType.room;
  return { id, name, iconName, iconUrl, href, hideFolders, linkType };
}
