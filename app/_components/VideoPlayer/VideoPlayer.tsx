import { faCirclePlay } from '@fortawesome/free-regular-svg-icons/faCirclePlay';
import { Error } from 'app/_components/elements';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useInterval } from 'app/_helpers/hooks/useInterval';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { type ComponentPropsWithoutRef, type SyntheticEvent, useEffect, useRef, useState } from 'react';
import { playStream, readStream, type StreamProps } from './signedStream';

type MediaEvent = SyntheticEvent<HTMLVideoElement>;

interface PlayerOptions {
  autoplay?: boolean;
  controls?: boolean;
  poster?: string;
  sources: readonly { src: string; type?: string }[];
}

interface VideoPlayerProps extends Omit<ComponentPropsWithoutRef<'video'>, 'onEnded'> {
  /** The attachment's own properties, which may hold a stream. */
  typeSpecificProps?: StreamProps;
  /** Read once; another video needs a player with another key. */
  playerOptions: PlayerOptions;
  onEnded?: (event: MediaEvent, position: number, duration: number) => void;
  /** Hears every five seconds how far the playing video has come, in seconds. */
  onTrackVideoPlaying?: (position: number) => void;
}

/** Plays one video, from its stream where it has one. */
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
  const [hasStarted, setStarted] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    const element = video.current;
    if (!stream || !element) return;
    const fallback = sources[0]?.src.startsWith('https') ? sources[0].src : stream.playlist;
    const fail = () => setFailed(true);
    const playing = playStream(element, stream, fail);
    playing.then((engine) => {
      // Such a browser may play streams by itself, but it can't be sent to the signed addresses.
      if (!engine) element.src = fallback;
    }, fail);
    return () => void playing.then((engine) => engine?.destroy(), fail);
  }, [stream, sources]);

  useInterval(() => {
    const element = video.current;
    if (element && !element.paused && !element.ended) onTrackVideoPlaying?.(element.currentTime);
  }, 5000);

  return (
    <StyledPlayer>
      <StyledVideo
        ref={video}
        autoPlay={autoplay}
        controls={controls}
        poster={poster}
        playsInline
        {...rest}
        onPlaying={(event) => {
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
      {hasFailed ? (
        <StyledError>This video can't be played.</StyledError>
      ) : (
        !hasStarted &&
        !autoplay && (
          <StyledPlayButton
            type="button"
            aria-label="Play"
            onClick={() => video.current?.play().catch(() => undefined)}
          >
            <Glyph icon={faCirclePlay} />
          </StyledPlayButton>
        )
      )}
    </StyledPlayer>
  );
}

export default VideoPlayer;

const StyledPlayer = styled.div`
  position: relative;
  width: 100%;
  height: 100%;
`;

/* The shape is fixed, so that nothing moves when the video's own becomes known. */
const StyledVideo = styled.video`
  display: block;
  width: 100%;
  height: 100%;
  aspect-ratio: 16 / 9;
  border-radius: 6px;
  outline: none;
  background: black;
`;

const StyledError = styled(Error)`
  position: absolute;
  top: 50%;
  left: 50%;
  width: max-content;
  transform: translate(-50%, -50%);
`;

const StyledPlayButton = styled.button`
  ${bareButton}
  position: absolute;
  top: 50%;
  left: 50%;
  display: flex;
  border-radius: 50%;
  color: white;
  font-size: 4rem;
  filter: drop-shadow(0 0 4px rgba(0, 0, 0, 0.6));
  transform: translate(-50%, -50%);
  ${innerFocusRing}
`;
