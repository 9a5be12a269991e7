import { type EditMenuItemProps, useEditMenuItem } from './hooks/useEditMenuItem';
import { ItemForm, SecondButton } from './ItemForm';

/** Serves links and landing zones. Their names come from what they lead to. */
export function EditLink(props: EditMenuItemProps) {
  const form = useEditMenuItem(props);
  return (
    <ItemForm form={form} isNameFixed>
      <SecondButton text="Hide From Menu" onClick={form.onMoveToHiddenSection} />
    </ItemForm>
  );
}
