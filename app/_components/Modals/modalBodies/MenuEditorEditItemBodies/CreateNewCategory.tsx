/*
 * Edits a category that doesn't exist yet, and offers saving only while its name isn't empty.
 */
import { type EditMenuItemProps, useEditMenuItem } from './hooks/useEditMenuItem';
import { ItemForm } from './ItemForm';

export function CreateNewCategory(props: EditMenuItemProps) {
  const form = useEditMenuItem(props);
  return <ItemForm form={form} canSave={form.nameValue !== ''} />;
}
