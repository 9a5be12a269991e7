import { CreateNewCategory, EditCategory, EditLink } from './MenuEditorEditItemBodies';
import type { EditMenuItemProps } from './MenuEditorEditItemBodies/hooks/useEditMenuItem';

const typeMap = { new: CreateNewCategory, category: EditCategory, landing: EditLink, link: EditLink };

interface MenuEditorEditItemProps extends EditMenuItemProps {
  type: keyof typeof typeMap;
}

/** Edits one item in the menu editor. Nothing is saved until the editor itself saves. */
export function MenuEditorEditItemModalBody({ type, ...item }: MenuEditorEditItemProps) {
  const Body = typeMap[type];
  return <Body {...item} />;
}

export default MenuEditorEditItemModalBody;
