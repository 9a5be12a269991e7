import { playerAddress } from './playerAddress';
import type { VideoInfo } from './readVideoLink';
import { StyledPlayer } from './StyledPlayer';

export function VimeoEmbed({ videoInfo }: { videoInfo: VideoInfo }) {
  return (
    <StyledPlayer>
      <iframe title="Vimeo Video" src={playerAddress(videoInfo)} allowFullScreen loading="lazy" />
    </StyledPlayer>
  );
}
