/*
 * Puts the same menu into one of two frames, chosen by the drawer context, which also says whether
 * the drawer is open.
 */
import { Menu } from 'app/_components/MenuRedesign/Menu';
import { preloadable } from 'app/_helpers/preloadable';
import { DeferredPart } from 'app/navigation/DeferredPart';
import { useAppDrawers } from 'app/navigation/DrawerContext';
import { DesktopSidebar } from './DesktopSidebar';

const MobileSidebar = preloadable(() => import('./MobileSidebar'));

/** The menu: a column on wide screens, a drawer on others. */
export function Sidebar() {
  const { isMobile, isTablet, isSidebarOpen } = useAppDrawers();
  // Changing branches mounts a new Menu, so state kept inside it is lost.
  return isMobile || isTablet ? (
    <DeferredPart isOpen={isSidebarOpen}>
      <MobileSidebar>
        <Menu />
      </MobileSidebar>
    </DeferredPart>
  ) : (
    <DesktopSidebar>
      <Menu />
    </DesktopSidebar>
  );
}
