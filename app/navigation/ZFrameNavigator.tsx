import { useZFrame } from 'app/plugins/zFrame';
import { useZFrameChangeHash } from 'app/plugins/zFrame/useZFrameChangeHash';
import { useZFrameChangeUrl } from 'app/plugins/zFrame/useZFrameChangeUrl';
import { useZFrameOpenModalPost } from 'app/plugins/zFrame/useZFrameOpenModalPost';
import { useZFramePrivatePostLoadInMember } from 'app/plugins/zFrame/useZFramePrivatePostLoadInMember';
import { useTypingGuard } from './useTypingGuard';

/** Serves what embedded pages ask of the frame, and keeps them from what they may not take. */
export function ZFrameNavigator() {
  useZFrame();
  useZFrameChangeUrl();
  useZFrameChangeHash();
  useZFrameOpenModalPost();
  useZFramePrivatePostLoadInMember();
  useTypingGuard();
  return null;
}
