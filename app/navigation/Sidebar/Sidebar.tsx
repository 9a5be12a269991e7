import { Menu } from 'app/_components/MenuRedesign/Menu';
import { useFrameDrawers } from 'app/navigation/DrawerContext';
import { DesktopSidebar } from './DesktopSidebar';
import { MobileSidebar } from './MobileSidebar';

/** The menu beside the page: a column on wide screens, a drawer on others. */
export function Sidebar() {
  const { isMobile, isTablet } = useFrameDrawers();
  return isMobile || isTablet ? (
    <MobileSidebar>
      <Menu />
    </MobileSidebar>
  ) : (
    <DesktopSidebar>
      <Menu />
    </DesktopSidebar>
  );
}
