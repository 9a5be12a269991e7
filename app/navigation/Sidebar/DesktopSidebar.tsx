/*
 * Renders the menu at the left edge below the header, with a search field, a pin button and, for
 * some admins, a link to the menu editor. Width, pinning and expansion are shared state in the
 * drawer context: the contents report pointer and focus changes there, and the outer component
 * reads back the width to show. Pinned, a resizable box sets the width; unpinned, the contents set
 * it themselves.
 */
import { faLock } from '@fortawesome/free-solid-svg-icons/faLock';
import { faLockOpen } from '@fortawesome/free-solid-svg-icons/faLockOpen';
import { faPencil } from '@fortawesome/free-solid-svg-icons/faPencil';
import { Icon } from 'app/_components/Icon';
import { Glyph } from 'app/_components/Icon/Glyph';
import { SidebarRightHandle } from 'app/_components/Resize/resizeHandles';
import { routes } from 'app/_helpers/router/routes';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useAppDrawers } from 'app/navigation/DrawerContext';
import { ResizableBox } from 'app/navigation/ResizableBox';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';
import { Link } from 'react-router';
import { SearchInput } from './SearchInput';
import { StyledColumn, StyledMenuArea, StyledSearchRow } from './sidebarStyles';

/**
 * The limits hold for dragging and the arrow keys. A width that comes from the context is shown as
 * it is.
 */
const MIN_SIDEBAR_WIDTH = 200;
const MAX_SIDEBAR_WIDTH = 600;

/**
 * The menu on wide screens. Pinned, it has the width that the member has chosen. Unpinned, it is a narrow strip that
 * expands on hover or focus.
 */
export function DesktopSidebar({ children }: { children: ReactNode }) {
  const { sidebarWidth, setSidebarWidth, isSidebarLocked } = useAppDrawers();
  const label = useTranslate({ id: 'menu_width' });
  return (
    <StyledSidebar>
      {isSidebarLocked ? (
        <ResizableBox
          edge="right"
          Handle={SidebarRightHandle}
          label={label}
          width={sidebarWidth}
          minWidth={MIN_SIDEBAR_WIDTH}
          maxWidth={MAX_SIDEBAR_WIDTH}
          onResize={setSidebarWidth}
        >
          <DesktopSidebarContents>{children}</DesktopSidebarContents>
        </ResizableBox>
      ) : (
        <DesktopSidebarContents width={sidebarWidth}>{children}</DesktopSidebarContents>
      )}
    </StyledSidebar>
  );
}

/**
 * Without a `width`, the contents fill the resizable box around them. The pointer and focus
 * handlers are active in both modes.
 */
function DesktopSidebarContents({ width, children }: { width?: number; children: ReactNode }) {
  const { setSidebarExpanded, isSidebarLocked, toggleLocked } = useAppDrawers();
  // Until the user has loaded, the level falls back to an empty string, which isn't in the list,
  // so the edit link stays hidden.
  const canEdit = ['app', 'super'].includes(useUser().data?.adminLevel ?? '');
  const editLabel = useTranslate({ id: 'edit_menu' });
  // The label names what a click will do, while the icon shows the current state.
  const lockLabel = useTranslate({ id: isSidebarLocked ? 'unlock_menu' : 'lock_menu' });
  // React's focus and blur events bubble, so these handlers also see the fields and links inside.
  // When the focus leaves for nothing, `relatedTarget` is null, `contains` returns false and the
  // menu collapses.
  return (
    <StyledContents
      style={{ width: width ?? '100%' }}
      onPointerEnter={() => setSidebarExpanded(true)}
      onPointerLeave={({ currentTarget }) => {
        // Stays open while the search field has the focus, wherever the pointer is.
        if (!currentTarget.querySelector('input:focus')) setSidebarExpanded(false);
      }}
      onFocus={() => setSidebarExpanded(true)}
      onBlur={({ currentTarget, relatedTarget }) => {
        // Collapsing while the focus moves inside the menu would remove the element that receives it.
        if (!currentTarget.contains(relatedTarget)) setSidebarExpanded(false);
      }}
    >
      <StyledSearchRow>
        <SearchInput />
        {canEdit && (
          <StyledLink to={routes.menuEditor} title={editLabel} aria-label={editLabel}>
            <Glyph icon={faPencil} />
          </StyledLink>
        )}
        <StyledLock icon={isSidebarLocked ? faLock : faLockOpen} label={lockLabel} onClick={toggleLocked} />
      </StyledSearchRow>
      <StyledMenuArea>{children}</StyledMenuArea>
    </StyledContents>
  );
}

const StyledSidebar = styled.nav`
  position: fixed;
  top: ${({ theme }) => theme.dimensions.headerHeight};
  bottom: 0;
  left: 0;
  z-index: 2;
`;

/**
 * The transition animates the unpinned menu, whose width is set in pixels. Pinned, the value stays
 * at 100%, so the contents follow a drag without lagging behind.
 */
const StyledContents = styled(StyledColumn)`
  overflow: hidden;
  transition: width 0.25s ease;
`;

const StyledLink = styled(Link)`
  display: flex;
  padding: 0.5rem;
  border-radius: 0.375rem;
  color: inherit;
  font-size: 1.2rem;
  ${innerFocusRing}
`;

const StyledLock = styled(Icon)`
  font-size: 1.2rem;
`;
