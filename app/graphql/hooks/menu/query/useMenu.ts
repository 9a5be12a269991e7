import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetMyMenuQuery, GetMyMenuQueryVariables } from '__generated__/operations';
import { useMemo } from 'react';

export const GET_MY_MENU: TypedDocumentNode<GetMyMenuQuery, GetMyMenuQueryVariables> = gql`
  query GetMyMenu {
    getMyMenu
  }
`;

/** An item of the menu. Most fields only apply to one type. */
export interface MenuTreeItem {
  id: string;
  /** A "landingZone" is a group whose children replace it. */
  __typename?: 'Category' | 'ClearButton' | 'Link' | 'landingZone' | 'root';
  /** The label. */
  value?: string;
  children?: string[];
  /** Whether the category is initially open. Undefined means open. */
  expand?: boolean | number | null;
  alwaysVisible?: boolean;
  desktopOnly?: boolean;
  href?: string;
  iconName?: string;
  iconUrl?: string;
  linkFormType?: string;
  allowCreate?: boolean;
  creationType?: 'chat' | 'directMessage' | 'room';
  /** The editor can't rename or delete it. */
  immutable?: boolean;
  nestable?: boolean;
  visible?: boolean;
  /** Only for a collection: which links its page shows. */
  config?: {
    globalHideFolders?: boolean;
    items?: { id: string; hideFolders?: boolean }[] | null;
  };
}

export interface MenuRecord {
  /** The ids of the top level, in order. */
  order: string[];
  menuItems: Record<string, MenuTreeItem>;
}

const EMPTY: MenuRecord = { order: [], menuItems: {} };

/** The member's menu. Empty until it has loaded. */
export function useMenu() {
  const { loading, error, data, refetch } = useQuery(GET_MY_MENU);
  const menu = error ? undefined : (data?.getMyMenu as MenuRecord | null | undefined);
  return useMemo(() => ({ loading, error, data: menu ?? EMPTY, refetch }), [loading, error, menu, refetch]);
}
