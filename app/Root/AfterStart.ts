import { useInitializePushNotifications } from 'app/_helpers/hooks/useInitializePushNotifications';
import { useResumeMessages } from 'app/graphql/hooks/chat/useOutboxes';
import { useResumeDrafts } from 'app/graphql/hooks/posts/drafts/useResumeDrafts';

/** What the signed-in app starts after its first page has painted. */
export default function AfterStart() {
  useInitializePushNotifications();
  useResumeDrafts();
  useResumeMessages();
  return null;
}
