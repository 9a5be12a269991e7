/*
 * Plays a video of a message in a player whose code is imported dynamically, inside a box of fixed
 * proportions.
 */
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { preloadable } from 'app/_helpers/preloadable';
import type { ChatAtom } from 'app/graphql/hooks/chat';
import styled from 'app/theme/styled';
import { Suspense } from 'react';

const VideoPlayer = preloadable(() => import('app/_components/VideoPlayer/VideoPlayer'));

export function AtomVideoTemplate({ atom: { url } }: { atom: ChatAtom }) {
  // The boundary surrounds `Suspense`, so it also catches a failed import, and the rest of the
  // chat stays on screen. The key creates a new player when the URL changes.
  return (
    <StyledVideo>
      <ErrorBoundary>
        <Suspense>
          <VideoPlayer
            key={url}
            playerOptions={{ autoplay: false, controls: true, sources: [{ src: url }] }}
          />
        </Suspense>
      </ErrorBoundary>
    </StyledVideo>
  );
}

/* Reserves the height of the player, so that the messages don't move when it loads. */
const StyledVideo = styled.div`
  max-width: 20rem;
  max-height: 12rem;
  aspect-ratio: 16 / 9;
  margin: 0.25rem 0;
`;
