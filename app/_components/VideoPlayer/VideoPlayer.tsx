import { faCirclePlay } from '@fortawesome/free-regular-svg-icons/faCirclePlay';
import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import { Error } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useInterval } from 'app/_helpers/hooks/useInterval';
import { retryNow, UNREACHABLE } from 'app/_helpers/retry';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { type ComponentPropsWithoutRef, type SyntheticEvent, useEffect, useRef, useState } from 'react';
import { loadStream, readStream, type StreamProps } from './signedStream';

type MediaEvent = SyntheticEvent<HTMLVideoElement>;

interface PlayerOptions {
  autoplay?: boolean;
  controls?: boolean;
  poster?: string;
  sources: readonly { src: string; type?: string }[];
}

interface VideoPlayerProps extends Omit<ComponentPropsWithoutRef<'video'>, 'onEnded'> {
  /** The attachment's properties, which may include a stream. */
  typeSpecificProps?: StreamProps;
  /** Only read when the player mounts. Use another key for another video. */
  playerOptions: PlayerOptions;
  onEnded?: (event: MediaEvent, position: number, duration: number) => void;
  /** Called every five seconds with the position of the playing video in seconds. */
  onTrackVideoPlaying?: (position: number) => void;
}

/** Plays a video, from its stream if it has one. A stream only loads when it is played. */
export function VideoPlayer({
  typeSpecificProps,
  playerOptions,
  onPlaying,
  onPause,
  onEnded,
  onTrackVideoPlaying,
  ...rest
}: VideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [{ autoplay, controls, poster, sources }] = useState(playerOptions);
  const [stream] = useState(() => readStream(typeSpecificProps));
  const [isWanted, setWanted] = useState(autoplay);
  const [hasStarted, setStarted] = useState(false);
  const [isWaiting, setWaiting] = useState(autoplay);
  const [isCutOff, setCutOff] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  const play = () => {
    setWanted(true);
    // Some browsers only play a video if `play` was called directly in the click handler.
    video.current?.play().catch(doNothing);
  };

  useEffect(() => {
    const element = video.current;
    if (!stream || !element || !isWanted) return;
    setWaiting(true);
    const loading = loadStream(element, stream, { onFailure: () => setFailed(true), onCutOff: setCutOff });
    void loading.then((engine) => {
      // These browsers play streams natively, but can't be given the signed URLs.
      if (!engine) element.src = sources[0]?.src.startsWith('https') ? sources[0].src : stream.playlist;
      element.play().catch(() => setWaiting(false));
    });
    return () => void loading.then((engine) => engine?.destroy());
  }, [stream, sources, isWanted]);

  useInterval(() => {
    const element = video.current;
    if (element && !element.paused && !element.ended) onTrackVideoPlaying?.(element.currentTime);
  }, 5000);

  return (
    <StyledPlayer>
      <StyledVideo
        ref={video}
        autoPlay={autoplay}
        controls={controls && (!stream || hasStarted)}
        poster={poster}
        playsInline
        {...rest}
        onWaiting={() => setWaiting(true)}
        onPlaying={(event) => {
          setWaiting(false);
          setStarted(true);
          onPlaying?.(event);
        }}
        onPause={onPause}
        onEnded={(event) => {
          const { currentTime, duration } = event.currentTarget;
          onEnded?.(event, currentTime, duration);
        }}
        onError={() => setFailed(true)}
      >
        {!stream &&
          sources.map(({ src, type }, index) => (
            <source
              key={src}
              src={src}
              type={type}
              onError={() => index === sources.length - 1 && setFailed(true)}
            />
          ))}
      </StyledVideo>
      <StyledOverlay>
        {hasFailed && <Error>This video can't be played.</Error>}
        {!hasFailed && isWaiting && isCutOff && (
          <StyledNotice>
            <FailedLoad error={{ message: UNREACHABLE }} onRetry={async () => retryNow()} />
          </StyledNotice>
        )}
        {!hasFailed && !hasStarted && !isWaiting && (
          <StyledPlayButton type="button" aria-label="Play" onClick={play}>
            <Glyph icon={faCirclePlay} />
          </StyledPlayButton>
        )}
        {/* The browser shows its own spinner once the video is loading. */}
        {!hasFailed && !hasStarted && isWaiting && stream && !isCutOff && (
          <StyledSpinner role="status" aria-label="Loading">
            <Glyph icon={faSpinner} spin />
          </StyledSpinner>
        )}
      </StyledOverlay>
    </StyledPlayer>
  );
}

const doNothing = () => undefined;

export default VideoPlayer;

const StyledPlayer = styled.div`
  position: relative;
  width: 100%;
  height: 100%;
`;

/* A fixed aspect ratio, so that the layout doesn't shift when the video's own is known. */
const StyledVideo = styled.video`
  display: block;
  width: 100%;
  height: 100%;
  aspect-ratio: 16 / 9;
  border-radius: 6px;
  outline: none;
  background: black;
`;

const StyledOverlay = styled.div`
  position: absolute;
  top: 50%;
  left: 50%;
  width: max-content;
  color: white;
  transform: translate(-50%, -50%);
`;

/* Not above the video, where the button would be hard to see. */
const StyledNotice = styled.div`
  padding: 0 1rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
`;

const StyledSpinner = styled.div`
  display: flex;
  font-size: 3rem;
`;

const StyledPlayButton = styled.button`
  ${bareButton}
  display: flex;
  border-radius: 50%;
  color: white;
  font-size: 4rem;
  filter: drop-shadow(0 0 4px rgba(0, 0, 0, 0.6));
  ${innerFocusRing}
`;
