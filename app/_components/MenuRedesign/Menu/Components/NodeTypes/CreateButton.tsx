/*
 * Renders a plus icon whose label and action depend on what the category contains. Rooms are
 * created on a page of their own, which receives the category's id, while chats and direct
 * messages share a modal.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import { Icon } from 'app/_components/Icon';
import { ModalType, useModal } from 'app/_components/Modals';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { goTo } from 'app/_helpers/router/goTo';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import type { MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useAppDrawers } from 'app/navigation/DrawerContext';

interface CreateButtonProps {
  categoryId: string;
  type: NonNullable<MenuTreeItem['creationType']>;
}

/**
 * Translation ids by creation type. A new type needs an entry here, because the label is looked up
 * directly by `type`.
 */
const LABELS = { room: 'create_room', chat: 'create_chat', directMessage: 'create_direct_message' } as const;

/** Creates a room or chat in a category of the menu. */
export function CreateButton({ categoryId, type }: CreateButtonProps) {
  const { openModal } = useModal();
  const { toggleSidebar } = useAppDrawers();
  const label = useTranslate({ id: LABELS[type] });
  const create = () => {
    // `chat` opens the modal with `isDM` false and `directMessage` with `isDM` true. Neither
    // passes on the category or touches the sidebar.
    if (type !== 'room') {
      openModal(ModalType.chatRoomCreator, { title: label }, { isDM: type === 'directMessage' });
      return;
    }
    goTo(pathTo(routes.roomCreator, {}, { fromCategory: categoryId }));
    // `toggleSidebar(false)` returns a handler, so the second pair of parentheses is what runs it.
    toggleSidebar(false)();
  };
  return (
    <ShowHideWrapper id={`sidebar-create-${type}`}>
      <Icon icon={faPlus} label={label} onClick={create} />
    </ShowHideWrapper>
  );
}
