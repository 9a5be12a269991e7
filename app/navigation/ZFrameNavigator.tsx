import { useZFrame } from 'app/plugins/zFrame';
import { useZFrameChangeHash } from 'app/plugins/zFrame/useZFrameChangeHash';
import { useZFrameChangeUrl } from 'app/plugins/zFrame/useZFrameChangeUrl';
import { useZFrameOpenModalPost } from 'app/plugins/zFrame/useZFrameOpenModalPost';
import { useZFramePrivatePostLoadInMember } from 'app/plugins/zFrame/useZFramePrivatePostLoadInMember';

/** Serves what embedded pages ask of the frame. */
export function ZFrameNavigator() {
  useZFrame();
  useZFrameChangeUrl();
  useZFrameChangeHash();
  useZFrameOpenModalPost();
  useZFramePrivatePostLoadInMember();
  return null;
}
