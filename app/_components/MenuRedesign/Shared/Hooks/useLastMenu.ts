import { type MenuRecord, useMenu } from 'app/graphql/hooks/menu/query/useMenu';
import { useState } from 'react';

/** The saved menu. Keeps the previous one if a refetch fails or returns nothing. */
export function useLastMenu() {
  const { loading, data } = useMenu();
  const [menu, setMenu] = useState<MenuRecord>(data);
  const isWorthShowing = data.order.length > 0 && Object.keys(data.menuItems).length > 0;
  if (!loading && isWorthShowing && data !== menu) setMenu(data);
  return menu;
}
