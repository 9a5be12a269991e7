import { useZFrame } from 'app/plugins/zFrame';
import { useZFrameChangeHash } from 'app/plugins/zFrame/useZFrameChangeHash';
import { useZFrameChangeUrl } from 'app/plugins/zFrame/useZFrameChangeUrl';
import { useZFrameOpenModalPost } from 'app/plugins/zFrame/useZFrameOpenModalPost';
import { useZFramePrivatePostLoadInMember } from 'app/plugins/zFrame/useZFramePrivatePostLoadInMember';
import { useTypingGuard } from './useTypingGuard';

/** Handles messages of embedded pages to the app shell, and stops such pages from stealing the focus. */
export function ZFrameNavigator() {
  useZFrame();
  useZFrameChangeUrl();
  useZFrameChangeHash();
  useZFrameOpenModalPost();
  useZFramePrivatePostLoadInMember();
  useTypingGuard();
  return null;
}
