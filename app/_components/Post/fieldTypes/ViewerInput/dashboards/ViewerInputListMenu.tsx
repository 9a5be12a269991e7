/*
 * Loads the members with one response and lists them in a menu. The same query also supplies the
 * count that decides, together with `renotifyOption`, whether the footer for notifying them is
 * shown.
 */
import { faCircleInfo } from '@fortawesome/free-solid-svg-icons/faCircleInfo';
import { DefaultListMenu } from 'app/_components/MenuDropdowns';
import {
  type Answer,
  type AnswerOption,
  isSameAnswer,
} from 'app/_components/Post/fieldTypes/ViewerInput/viewerInputTypes';
import { usePostViewerInputStats } from 'app/graphql/hooks/posts/query/usePostViewerInputStats';
import { useMemo } from 'react';
import { countOf } from './countOf';
import { NoResponseStatusWidgetFooter } from './NoResponseStatusWidgetFooter';

interface ViewerInputListMenuProps {
  option: AnswerOption;
  postId: number;
  renotifyOption: Answer;
  anchorEl: HTMLElement;
  onClose: () => void;
}

/** The members who gave a response. Those who still have to act can be notified again. */
export function ViewerInputListMenu({ option, postId, renotifyOption, ...menu }: ViewerInputListMenuProps) {
  const responseFilter = String(option.value);
  // With "no-cache" the list is requested from the server whenever the menu mounts, and isn't
  // shared with other queries through the Apollo cache.
  const { data, loading, error } = usePostViewerInputStats({ postId, responseFilter }, 'no-cache');
  // Stays undefined until data arrives, so the menu can tell a list that isn't loaded from an
  // empty one.
  const items = useMemo(
    () => data?.users.map(({ user }) => ({ id: user.id, value: user.displayName })),
    [data],
  );
  // This is 0 while loading or after a failure, so the footer can't appear before the number of
  // members is known. The responses are compared as text, so a form's "0" matches a
  // `renotifyOption` of 0.
  const count = countOf(option, data?.counts);
  return (
    <DefaultListMenu
      icon={faCircleInfo}
      headerText={option.label}
      items={items}
      loading={loading}
      error={!data && error}
      footerComponent={
        isSameAnswer(option.value, renotifyOption) &&
        count > 0 && <NoResponseStatusWidgetFooter {...{ postId, renotifyOption, count }} />
      }
      {...menu}
    />
  );
}
