import type { VideoInfo } from './readVideoLink';
import { StyledPlayer } from './StyledPlayer';

export function VimeoEmbed({ videoInfo }: { videoInfo: VideoInfo }) {
  return (
    <StyledPlayer>
      <iframe
        title="Vimeo Video"
        src={`https://player.vimeo.com/video/${videoInfo.id}`}
        allowFullScreen
        loading="lazy"
      />
    </StyledPlayer>
  );
}
