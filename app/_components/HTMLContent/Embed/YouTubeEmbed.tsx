import styled from 'app/theme/styled';
import type { VideoInfo } from './readVideoLink';
import { StyledPlayer } from './StyledPlayer';

export function YouTubeEmbed({ videoInfo }: { videoInfo: VideoInfo }) {
  const src = `https://www.youtube-nocookie.com/embed/${videoInfo.id}?rel=0&showinfo=0?ecver=1`;
  return (
    <StyledRoundedPlayer>
      <iframe title="YouTube Video" src={src} allowFullScreen loading="lazy" />
    </StyledRoundedPlayer>
  );
}

const StyledRoundedPlayer = styled(StyledPlayer)`
  margin-top: 1.2rem;
  iframe {
    border-radius: 0.375rem;
  }
`;
