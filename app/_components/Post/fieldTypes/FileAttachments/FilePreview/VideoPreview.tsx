import { css } from '@emotion/react';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Button } from 'app/_components/FormElements';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { preloadable } from 'app/_helpers/preloadable';
import { useMarkTrainingCompleted } from 'app/graphql/hooks/posts/mutations/useMarkTrainingCompleted';
import { useAttachmentDoneProcessingSubscription } from 'app/graphql/hooks/posts/subscriptions/useAttachmentDoneProcessingSubscription';
import { useTrackUserVideoViewTime } from 'app/graphql/hooks/tracking';
import styled from 'app/theme/styled';
import { T5, T6 } from 'app/theme/typography';
import { Suspense, useState } from 'react';
import { CoverIndicator } from './CoverIndicator';
import { type FileProps, readFileProps } from './readFileProps';
import { Thumbnail } from './Thumbnail';

const VideoPlayer = preloadable(() => import('app/_components/VideoPlayer/VideoPlayer'));

interface VideoPreviewProps {
  src: string;
  /** The MIME type. */
  type: string;
  attachmentId: number;
  typeSpecificProps?: FileProps;
  /** The URL of the poster. */
  selectedThumbnail?: string | null;
  /** Lets the member select another poster. */
  isEditMode?: boolean;
  thumbnails?: readonly string[];
  onThumbnailChange?: (url: string) => void;
  isCover?: boolean;
}

/** A video player, once the server has converted the video. */
export function VideoPreview({
  src,
  type,
  attachmentId,
  typeSpecificProps: givenProps,
  selectedThumbnail,
  isEditMode = false,
  thumbnails: givenThumbnails = [],
  onThumbnailChange,
  isCover,
}: VideoPreviewProps) {
  const { isMobile } = useMobileDesktopMedia();
  const { data: converted } = useAttachmentDoneProcessingSubscription({ attachmentId });
  const typeSpecificProps = converted ? readFileProps(converted) : givenProps;
  const thumbnails = (converted && readFileProps(converted).thumbnails) ?? givenThumbnails;
  const [isPicking, setPicking] = useState(false);
  const reports = useWatchReports(attachmentId);

  return (
    <StyledBox maxHeight={isMobile ? 220 : 400} style={{ height: getHeight(typeSpecificProps, isMobile) }}>
      {typeSpecificProps?.processing ? (
        <StyledPlaceholder>
          <StyledBadge>Video is processing</StyledBadge>
        </StyledPlaceholder>
      ) : (
        <>
          <ErrorBoundary>
            <Suspense fallback={<StyledPlaceholder />}>
              <VideoPlayer
                // The player only reads its poster when it mounts.
                key={selectedThumbnail}
                typeSpecificProps={typeSpecificProps}
                playerOptions={{
                  controls: true,
                  poster: selectedThumbnail ?? undefined,
                  sources: [{ src, type }],
                }}
                preload={selectedThumbnail ? 'none' : 'metadata'}
                {...reports}
              />
            </Suspense>
          </ErrorBoundary>
          {isEditMode && thumbnails.length > 0 && (
            <StyledPickButton>
              <Button quaternary width="auto" text="Pick thumbnail" onClick={() => setPicking(true)} />
            </StyledPickButton>
          )}
          <StyledPicker inert={!isPicking} isOpen={isPicking}>
            <T5>Pick thumbnail</T5>
            <StyledThumbnails>
              {thumbnails.map((url) => (
                <Thumbnail
                  key={url}
                  src={url}
                  onClick={() => {
                    setPicking(false);
                    onThumbnailChange?.(url);
                  }}
                />
              ))}
            </StyledThumbnails>
          </StyledPicker>
        </>
      )}
      <CoverIndicator isCover={isCover} />
    </StyledBox>
  );
}

/** Reports to the server how far the member has watched. At the end, the post's response field is unlocked. */
function useWatchReports(attachmentId: number) {
  const { postId } = usePostContextState().state;
  const { trackUserVideoViewTime } = useTrackUserVideoViewTime({ atomId: attachmentId });
  const { markCompleted } = useMarkTrainingCompleted();
  return {
    onPlay: (event: React.SyntheticEvent<HTMLVideoElement>) =>
      trackUserVideoViewTime(event.currentTarget.currentTime),
    onTrackVideoPlaying: trackUserVideoViewTime,
    onEnded: (_event: unknown, position: number, duration: number) => {
      trackUserVideoViewTime();
      if (postId && position >= duration) markCompleted({ postId });
    },
  };
}

/** Portrait videos may use their own height, large ones all available space. */
function getHeight(props: FileProps | undefined, isMobile: boolean) {
  const width = Number.parseInt(String(props?.width), 10);
  const height = Number.parseInt(String(props?.height), 10);
  if (height > width) return isMobile ? height / 2 : height;
  if (height > 400 && width > 600) return isMobile ? 220 : 400;
  return 'auto';
}

const StyledBox = styled('div', { shouldForwardProp: (name) => name !== 'maxHeight' })<{ maxHeight: number }>`
  position: relative;
  display: flex;
  justify-content: center;
  width: 100%;
  max-height: ${({ maxHeight }) => maxHeight}px;
  min-height: 12rem;
  overflow: hidden;
  background: black;
`;

const StyledPlaceholder = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  width: 100%;
  min-height: 12rem;
  background: ${({ theme }) => theme.color.neutral[200]};
`;

const StyledBadge = styled(T6)`
  padding: 0.625rem 0.75rem;
  border-radius: 0.375rem;
  background: rgba(0, 0, 0, 0.65);
  color: white;
`;

const StyledPickButton = styled.div`
  position: absolute;
  top: 0.5rem;
  left: 0.5rem;
`;

const StyledPicker = styled('div', { shouldForwardProp: (name) => name !== 'isOpen' })<{ isOpen: boolean }>`
  position: absolute;
  inset: 0;
  box-sizing: border-box;
  padding: 0.5rem;
  overflow-y: auto;
  transition: opacity 0.3s;
  ${({ theme, isOpen }) => css`
    background: ${theme.color.white};
    opacity: ${isOpen ? 1 : 0};
    pointer-events: ${isOpen ? 'auto' : 'none'};
  `}
`;

const StyledThumbnails = styled.div`
  display: grid;
  grid-template-columns: repeat(4, 1fr);
  justify-items: center;
  gap: 0.5rem;
  margin-top: 0.5rem;
`;
