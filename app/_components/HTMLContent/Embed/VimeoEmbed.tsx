/*
 * Shows a Vimeo video in the shared player frame; the iframe loads lazily, so a video far down the
 * page costs nothing at first.
 */
import { playerUrl } from './playerUrl';
import type { VideoInfo } from './readVideoLink';
import { StyledPlayer } from './StyledPlayer';

export function VimeoEmbed({ videoInfo }: { videoInfo: VideoInfo }) {
  return (
    <StyledPlayer>
      <iframe title="Vimeo Video" src={playerUrl(videoInfo)} allowFullScreen loading="lazy" />
    </StyledPlayer>
  );
}
