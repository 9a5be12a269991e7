import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetMyMenuQuery, GetMyMenuQueryVariables } from '__generated__/operations';
import { useMemo } from 'react';

export const GET_MY_MENU: TypedDocumentNode<GetMyMenuQuery, GetMyMenuQueryVariables> = gql`
  query GetMyMenu {
    getMyMenu
  }
`;

/** One entry of the menu; most fields belong to one kind only. */
export interface MenuTreeItem {
  id: string;
  /** A "landingZone" is a group whose children show in its place. */
  __typename?: 'Category' | 'ClearButton' | 'Link' | 'landingZone' | 'root';
  /** The label. */
  value?: string;
  children?: string[];
  /** Open when the menu loads; a missing value is open too. */
  expand?: boolean | number | null;
  alwaysVisible?: boolean;
  desktopOnly?: boolean;
  href?: string;
  iconName?: string;
  iconUrl?: string;
  linkFormType?: string;
  allowCreate?: boolean;
  creationType?: 'chat' | 'directMessage' | 'room';
  /** The editor neither renames nor deletes it. */
  immutable?: boolean;
  nestable?: boolean;
  visible?: boolean;
  /** Of a collection: which links its page shows. */
  config?: {
    globalHideFolders?: boolean;
    items?: { id: string; hideFolders?: boolean }[] | null;
  };
}

export interface MenuRecord {
  /** Ids at the top, in order. */
  order: string[];
  menuItems: Record<string, MenuTreeItem>;
}

const EMPTY: MenuRecord = { order: [], menuItems: {} };

/** The member's menu; an empty one until it is there. */
export function useMenu() {
  const { loading, error, data, refetch } = useQuery(GET_MY_MENU);
  const menu = error ? undefined : (data?.getMyMenu as MenuRecord | null | undefined);
  return useMemo(() => ({ loading, error, data: menu ?? EMPTY, refetch }), [loading, error, menu, refetch]);
}
