/*
 * Gives components a function that opens the edit dialog with the values of an item and the
 * callbacks that record its edits. The item's type selects the dialog, while its position and the
 * list of possible parents come from the editor's context.
 */
import { useMenuEditorContext } from 'app/_components/MenuRedesign/MenuEditor/Context/MenuEditorContext';
import { ModalType, useModal } from 'app/_components/Modals';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import type { PlacedMenuItem } from './useMenuItemsCleaned';

/**
 * The keys are values of __typename. An item of a type that isn't listed here would make the
 * destructuring below throw.
 */
const DIALOGS = {
  Category: { type: 'category', title: 'edit_category' },
  landingZone: { type: 'landing', title: 'edit_landing_zone' },
  Link: { type: 'link', title: 'edit_link' },
} as const;

/** Opens the dialog of an item or, without one, of a new category. */
export function useEditItem() {
  const { openModal } = useModal();
  const { categoryParents, menuItems, onUpdateMenuItem, onRemoveCategoryItem } = useMenuEditorContext();
  return (item?: PlacedMenuItem) => {
    const kind = item?.__typename as keyof typeof DIALOGS | undefined;
    // A Link gives 'link' and 'edit_link'. Without an item the id passed on is undefined, and
    // toEdit creates an id for an update that has none.
    const { type, title } = kind ? DIALOGS[kind] : ({ type: 'new', title: 'create_new_category' } as const);
    openModal(
      ModalType.editMenuItem,
      { title: <Translate id={title} />, width: '21.875rem' },
      {
        type,
        id: item?.id,
        name: item?.value,
        parent: item?.parent,
        sortAfter: item?.sortAfter,
        immutable: item?.immutable,
        nestable: item?.nestable,
        parentsOptions: categoryParents,
        menuItems,
        onUpdateMenuItem,
        onRemoveCategoryItem,
      },
    );
  };
}
