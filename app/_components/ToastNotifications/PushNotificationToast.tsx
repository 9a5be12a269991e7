/*
 * Turns the data of a push message into a notice toast, in one of two layouts chosen by the
 * target. If the path contains "chat" anywhere, the toast shows the sender's name, avatar and
 * message; otherwise it shows the push's own title and message without a picture.
 */
import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import type { PushNotificationData } from 'app/native/shell';
import type { SnackbarKey } from 'notistack';
import { NoticeToast } from './NoticeToast';

interface PushNotificationToastProps {
  id: SnackbarKey;
  data: PushNotificationData;
}

/** A push notification that arrives while the phone app is in the foreground. */
export function PushNotificationToast({ id, data }: PushNotificationToastProps) {
  const { cdn_url = '' } = useAppSettings();
  const { content_url: target = '', ...sender } = data.additionalData;
  if (!target.includes('chat'))
    return <NoticeToast id={id} title={data.title} text={data.message} target={target} />;
  // The source is appended to cdn_url with no slash added between them. Without a source,
  // avatarSrc stays falsy instead of becoming the bare base URL.
  const user = {
    displayName: sender.from_user_name,
    avatarSrc: sender.from_user_avatar_src && `${cdn_url}${sender.from_user_avatar_src}`,
  };
  return (
    <NoticeToast
      id={id}
      picture={<UserAvatar user={user} size={30} />}
      title={sender.from_user_name}
      text={sender.message}
      target={target}
    />
  );
}
