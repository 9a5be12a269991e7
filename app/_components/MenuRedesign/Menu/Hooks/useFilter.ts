import { useLabelFilter } from 'app/_components/MenuRedesign/Shared/Hooks/useLabelFilter';
import { type MenuTreeItem, useMenu } from 'app/graphql/hooks/menu/query/useMenu';
import { isNative } from 'app/native/isNative';

const isOpenLink = ({ __typename, desktopOnly }: MenuTreeItem) =>
  __typename === 'Link' && !(desktopOnly && isNative());

/** The links of the member's menu whose label contains the typed text. */
export const useFilter = () => useLabelFilter(useMenu().data.menuItems, isOpenLink);
