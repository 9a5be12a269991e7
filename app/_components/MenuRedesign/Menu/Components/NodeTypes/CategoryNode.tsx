/*
 * Renders a category's title and, where creation is allowed, a plus button next to it. The open
 * state belongs to the parent: a click reports the new state through `toggle` and also sends it to
 * the server.
 */
import { CategoryTitle } from 'app/_components/MenuRedesign/Shared/CategoryTitle';
import { useToggleCategoryOpenState } from 'app/graphql/hooks/menu/mutations/useToggleCategoryOpenState';
import type { MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import { useAppDrawers } from 'app/navigation/DrawerContext';
import styled from 'app/theme/styled';
import { CreateButton } from './CreateButton';

interface CategoryNodeProps {
  item: MenuTreeItem;
  isOpen: boolean;
  toggle: (id: string, isOpen: boolean) => void;
}

/** The title of a group of links. A click opens or closes the group. */
export function CategoryNode({ item, isOpen, toggle }: CategoryNodeProps) {
  // Items that don't say what can be created get a button for rooms.
  const { id, value = '', allowCreate = false, creationType = 'room' } = item;
  const { isExpanded, isMenuConditionalStyleVisible } = useAppDrawers();
  // Prepared with the state that the next click leads to, so an open category saves `false`.
  const { toggle: remember } = useToggleCategoryOpenState({ id, isOpen: !isOpen });
  const click = () => {
    // If this can't be saved, it lasts until the app restarts.
    void remember().catch(() => undefined);
    // Runs without waiting for the request, so the category responds at once even if saving is
    // slow or fails.
    toggle(id, !isOpen);
  };
  return (
    <StyledHeader>
      <CategoryTitle name={value} isOpen={isOpen} isExpanded={isExpanded} onClick={click} />
      {allowCreate && isMenuConditionalStyleVisible && <CreateButton categoryId={id} type={creationType} />}
    </StyledHeader>
  );
}

const StyledHeader = styled.div`
  display: flex;
  align-items: center;
  flex: 1;
  min-width: 0;
  height: 100%;
  background: ${({ theme }) => theme.color.sidebar};
`;
