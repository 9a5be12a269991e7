export { NotificationsSection } from './NotificationsSection';
export {
  useNotificationsSectionContext,
  withNotificationsSectionContextProvider,
} from './NotificationsSectionContext';
