/*
 * Renders nothing and exists for its hooks, which set up push notifications and the notifying tab,
 * and resume drafts and messages.
 */
import { useInitializePushNotifications } from 'app/_helpers/hooks/useInitializePushNotifications';
import { useNotifyingTab } from 'app/_helpers/hooks/useNotifyingTab';
import { useResumeMessages } from 'app/graphql/hooks/chat/useOutboxes';
import { useResumeDrafts } from 'app/graphql/hooks/posts/drafts/useResumeDrafts';
import { useUser } from 'app/graphql/hooks/user/query/useUser';

/** What the signed-in app starts after its first page has painted. */
export default function AfterStart() {
  useInitializePushNotifications();
  // The ID is undefined as long as there is no user data.
  useNotifyingTab(useUser().data?.id);
  useResumeDrafts();
  useResumeMessages();
  return null;
}
