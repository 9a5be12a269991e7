/*
 * Turns the post's notification option into what the section shows: the selected option, a setter
 * and a translated sentence about who is reached. The option is stored in the post's context, and
 * this provider keeps no copy of it. It resets the stored option when it mounts, maps it for a
 * published post, and then looks up the phrase and the count for the result. Components read all
 * this through the hook, which throws if the provider isn't above them.
 */
import type { PhraseId } from '__generated__/phrases';
import { NotificationType, PostContextMode } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { asWrapper } from 'app/_helpers/asWrapper';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';

interface NotificationsSectionValue {
  /**
   * The option as shown. In edit mode it can differ from the stored one.
   */
  selectedOption: NotificationType;
  onNotifyOption: (option: NotificationType) => void;
  /** Describes who the selected option notifies. */
  whoWillBeNotifiedLanguage: ReactNode;
}

const NotificationsSectionContext = createContext<NotificationsSectionValue | null>(null);

export function useNotificationsSectionContext() {
  const value = useContext(NotificationsSectionContext);
  if (!value) throw new Error('useNotificationsSectionContext needs the NotificationsSectionContextProvider');
  return value;
}

/**
 * Provides the notification options. The choice itself is part of the post editor's state, and resets with each new
 * form.
 */
export function NotificationsSectionContextProvider({ children }: { children: ReactNode }) {
  const { mode, saved, postNotificationInfo, notificationOption, setNotificationOption } =
    usePostContextState();
  // The setter is a React state setter and keeps its identity, so this runs on mount and not after
  // each choice, which it would undo.
  useEffect(() => {
    setNotificationOption(NotificationType.notifySubscribedToRoom);
  }, [setNotificationOption]);

  // Changes to a published post are sent to its subscribers.
  const isForFollowers =
    mode === PostContextMode.edit && notificationOption === NotificationType.notifySubscribedToRoom;
  // Only the shown value is mapped. The stored option stays notifySubscribedToRoom, and that is
  // what the post's context derives notifyPolicy from.
  const selectedOption = isForFollowers ? NotificationType.notifySubscribedToPost : notificationOption;
  const { totalMembers = 0, membersSubscribedToRoom = 0 } = postNotificationInfo;
  // A post without a saved record has no subscribers yet, so the count falls back to 0.
  const { membersSubscribedToPost = 0 } = (saved?.typeSpecificProps ?? {}) as Followers;

  const value = useMemo(() => {
    // The Record type makes the compiler demand an entry here for each notification type.
    const reached: Record<NotificationType, { id: PhraseId; smart_count?: number }> = {
      [NotificationType.notifyRoom]: { id: 'smart_this_may_notify_all_in_room', smart_count: totalMembers },
      [NotificationType.doNotNotify]: { id: 'this_post_will_not_notify_anyone' },
      [NotificationType.notifySubscribedToPost]: {
        id: 'smart_this_may_notify_subscribed',
        smart_count: membersSubscribedToPost,
      },
      [NotificationType.notifySubscribedToRoom]: {
        id: 'smart_this_may_notify_subscribed',
        smart_count: membersSubscribedToRoom,
      },
    };
    // What remains besides the id is passed to the phrase: a smart_count, or nothing for
    // doNotNotify.
    const { id, ...extraProps } = reached[selectedOption];
    return {
      selectedOption,
      onNotifyOption: setNotificationOption,
      whoWillBeNotifiedLanguage: <Translate id={id} extraProps={extraProps} />,
    };
  }, [selectedOption, setNotificationOption, totalMembers, membersSubscribedToRoom, membersSubscribedToPost]);
  return <NotificationsSectionContext value={value}>{children}</NotificationsSectionContext>;
}

interface Followers {
  membersSubscribedToPost?: number;
}

export const withNotificationsSectionContextProvider = asWrapper(NotificationsSectionContextProvider);
