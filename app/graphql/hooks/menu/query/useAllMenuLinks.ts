import { useMemo } from 'react';
import { type MenuTreeItem, useMenu } from './useMenu';

/** The links of the menu without their sections, as a list and by id. */
export function useAllMenuLinks() {
  const { loading, error, data } = useMenu();
  const links = useMemo(() => {
    const menuLinks = Object.values(data.menuItems).filter(({ __typename }) => __typename === 'Link');
    const menuLinksMap: Record<string, MenuTreeItem> = Object.fromEntries(
      menuLinks.map((link) => [link.id, link]),
    );
    return { menuLinks, menuLinksMap };
  }, [data]);
  return { loading, error, data: links };
}
