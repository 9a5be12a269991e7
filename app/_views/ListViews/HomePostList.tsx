/*
 * Builds the home page from two tabs, a shared header and a floating button. The visibility
 * provider encloses both the tab header and the button, so that both can read the same context.
 */
import { MakeFloatingActionWrapper } from 'app/_components/FloatingActions';
import {
  ScrollAdjustableTabHeader,
  ScrollAdjustableTabHeaderVisibilityContextProvider,
} from 'app/_components/ScrollAdjustableTabHeader';
import type { TabDefinition } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { routes } from 'app/_helpers/router/routes';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { HomeListHeader } from './ListHeader/HomeListHeader';
import { HomePersonalizeButton } from './ListHeader/HomePersonalizeButton';
import { HomeList } from './ListTypes/HomeList';
import { Notifications } from './ListTypes/NotificationList/Notifications';

/**
 * Defined outside the component, so the array and its elements stay the same objects on each
 * render. The route of the notifications includes a query string and therefore isn't a plain
 * pathname.
 */
const TABS: readonly TabDefinition[] = [
  { id: 'home', label: <Translate id="home" />, component: <HomeList />, route: routes.posts },
  {
    id: 'notifications',
    label: <Translate id="notifications" />,
    component: <Notifications />,
    route: `${routes.notifications}/?type=priority`,
  },
];

/** The home feed and the notifications as tabs. */
export function HomePostList({ selectedTab = 0 }: { selectedTab?: number }) {
  // `selectedTab` is only handed on as the default selection.
  return (
    <ScrollAdjustableTabHeaderVisibilityContextProvider>
      <ScrollAdjustableTabHeader
        headerComponent={<HomeListHeader />}
        tabs={TABS}
        defaultSelected={selectedTab}
      />
      <MakeFloatingActionWrapper>
        <HomePersonalizeButton noText />
      </MakeFloatingActionWrapper>
    </ScrollAdjustableTabHeaderVisibilityContextProvider>
  );
}
