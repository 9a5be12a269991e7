/*
 * Adapts a notification's title and payload to the shared notice toast, which handles opening and
 * closing. Long texts are cut first, and the picture is left out when the payload has no icon.
 */
import styled from 'app/theme/styled';
import type { SnackbarKey } from 'notistack';
import { NoticeToast } from './NoticeToast';

interface AppNotificationToastProps {
  snackbarKey: SnackbarKey;
  title: string;
  payload: { body: string; icon?: string | null; data: { url: string } };
}

/** Replaces a system notification while the member is using the app. */
export function AppNotificationToast({ snackbarKey, title, payload }: AppNotificationToastProps) {
  return (
    <NoticeToast
      id={snackbarKey}
      picture={payload.icon && <StyledPicture src={payload.icon} alt="" />}
      title={trimString(title, 50)}
      text={trimString(payload.body, 128)}
      target={payload.data.url}
    />
  );
}

/**
 * With a limit of 50, a text of 50 characters stays whole, and one of 51 becomes its first 50 plus
 * three dots. A missing text passes through as it is, since the comparison with undefined is
 * false.
 */
function trimString(text: string, limit: number) {
  return text?.length > limit ? `${text.slice(0, limit)}...` : text;
}

const StyledPicture = styled.img`
  flex: none;
  width: 3rem;
  height: 3rem;
  border-radius: 0.375rem;
  object-fit: cover;
`;
