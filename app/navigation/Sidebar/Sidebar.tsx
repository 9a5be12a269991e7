import { Menu } from 'app/_components/MenuRedesign/Menu';
import { preloadable } from 'app/_helpers/preloadable';
import { useFrameDrawers } from 'app/navigation/DrawerContext';
import { LatePart } from 'app/navigation/LatePart';
import { DesktopSidebar } from './DesktopSidebar';

const MobileSidebar = preloadable(() => import('./MobileSidebar'));

/** The menu: a column on wide screens, a drawer on others. */
export function Sidebar() {
  const { isMobile, isTablet, isSidebarOpen } = useFrameDrawers();
  return isMobile || isTablet ? (
    <LatePart isOpen={isSidebarOpen}>
      <MobileSidebar>
        <Menu />
      </MobileSidebar>
    </LatePart>
  ) : (
    <DesktopSidebar>
      <Menu />
    </DesktopSidebar>
  );
}
