import { CreateNewCategory, EditCategory, EditLink } from './MenuEditorEditItemBodies';
import type { EditMenuItemProps } from './MenuEditorEditItemBodies/hooks/useEditMenuItem';

const typeMap = { new: CreateNewCategory, category: EditCategory, landing: EditLink, link: EditLink };

interface MenuEditorEditItemProps extends EditMenuItemProps {
  type: keyof typeof typeMap;
}

/** Changes one item of the menu that an administrator is arranging; only the editor's own save reaches the server. */
export function MenuEditorEditItemModalBody({ type, ...item }: MenuEditorEditItemProps) {
  const Body = typeMap[type];
  return <Body {...item} />;
}

export default MenuEditorEditItemModalBody;
