/*
 * Shows a YouTube video in the shared player frame, which it extends with rounded corners and a
 * top margin; the iframe loads lazily.
 */
import styled from 'app/theme/styled';
import { playerUrl } from './playerUrl';
import type { VideoInfo } from './readVideoLink';
import { StyledPlayer } from './StyledPlayer';

export function YouTubeEmbed({ videoInfo }: { videoInfo: VideoInfo }) {
  return (
    <StyledRoundedPlayer>
      <iframe title="YouTube Video" src={playerUrl(videoInfo)} allowFullScreen loading="lazy" />
    </StyledRoundedPlayer>
  );
}

const StyledRoundedPlayer = styled(StyledPlayer)`
  margin-top: 1.2rem;
  iframe {
    border-radius: 0.375rem;
  }
`;
