import { type EditMenuItemProps, useEditMenuItem } from './hooks/useEditMenuItem';
import { ItemForm, SecondButton } from './ItemForm';

/** Edits links and landing zones. Their names can't be changed here. */
export function EditLink(props: EditMenuItemProps) {
  const form = useEditMenuItem(props);
  return (
    <ItemForm form={form} isNameFixed>
      <SecondButton text="Hide From Menu" onClick={form.onMoveToHiddenSection} />
    </ItemForm>
  );
}
