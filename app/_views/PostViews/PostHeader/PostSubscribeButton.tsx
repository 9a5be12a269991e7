/*
 * Subscribes to a post or unsubscribes from it with one button. The current state comes from the
 * parent, so the look and the label change only when the parent passes a new value.
 */
import { faRss } from '@fortawesome/free-solid-svg-icons/faRss';
import { Button } from 'app/_components/FormElements';
import { useSubscribeToPost } from 'app/graphql/hooks/posts/mutations/useSubscribeToPost';
import { useUnsubscribeFromPost } from 'app/graphql/hooks/posts/mutations/useUnsubscribeFromPost';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';

interface PostSubscribeButtonProps {
  postId: number;
  subscribed: boolean;
  /**
   * If false, the button is 2.5rem wide and shows only its icon, with the label as its title.
   */
  withText: boolean;
}

export function PostSubscribeButton({ postId, subscribed, withText }: PostSubscribeButtonProps) {
  const { subscribeToPost, loading: isSubscribing } = useSubscribeToPost({ postId });
  const { unsubscribeFromPost, loading: isUnsubscribing } = useUnsubscribeFromPost({ postId });
  // Names the state for a subscribed post, but the action for one that isn't.
  const label = useTranslate({ id: subscribed ? 'subscribed' : 'subscribe' });
  const toggle = () => {
    // The button isn't disabled during a request, so further clicks are dropped here. Otherwise a
    // double click could send the same mutation twice.
    if (isSubscribing || isUnsubscribing) return;
    void (subscribed ? unsubscribeFromPost() : subscribeToPost());
  };
  return (
    <Button
      tertiary={!subscribed}
      withBorder={!subscribed}
      width={withText ? undefined : '2.5rem'}
      center={!withText}
      rightIcon={faRss}
      text={withText && label}
      title={label}
      onClick={toggle}
    />
  );
}
