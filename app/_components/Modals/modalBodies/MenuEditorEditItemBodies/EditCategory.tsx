/*
 * Adjusts the form to the category: an immutable one has a fixed name and no delete button, and
 * one that isn't nestable has no parent choice.
 */
import { type EditMenuItemProps, useEditMenuItem } from './hooks/useEditMenuItem';
import { ItemForm, SecondButton } from './ItemForm';

export function EditCategory({ immutable = false, nestable = true, ...props }: EditMenuItemProps) {
  const form = useEditMenuItem(props);
  return (
    <ItemForm form={form} isNameFixed={immutable} isParentFixed={!nestable}>
      {!immutable && <SecondButton text="Delete" onClick={form.onRemove} />}
    </ItemForm>
  );
}
