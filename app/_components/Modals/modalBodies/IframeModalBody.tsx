/*
 * Shows a page in an iframe, with a loader on top until the frame's load event. There are two ways
 * out, and both close the dialog: the framed page can post a `changeUrl` message that navigates
 * the app, or the member presses the close button, which goes back in the history or to the home
 * page.
 */
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { Loader } from 'app/_components/elements/NewLoader';
import { Icon } from 'app/_components/Icon';
import { routes } from 'app/_helpers/router/routes';
import { toAppPath } from 'app/_helpers/toAppPath';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { MODAL_FRAME } from 'app/plugins/zFrame/modalFrame';
import styled from 'app/theme/styled';
import { useEffect, useRef, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';

interface IframeProps {
  src: string;
  /** The accessible name of the page. */
  title?: string;
  closeModal: () => void;
}

/** An external page that covers the window. It can navigate to a page of the app. */
export default function IframeModalBody({ src, title, closeModal }: IframeProps) {
  const navigate = useNavigate();
  // React Router gives the key `default` to a location it did not navigate to itself, such as the
  // first page of a visit.
  const hasPage = useLocation().key !== 'default';
  const [isLoading, setLoading] = useState(true);
  const frame = useRef<HTMLIFrameElement>(null);
  const closeLabel = useTranslate({ id: 'close' });

  useEffect(() => {
    const hear = ({ source, data }: MessageEvent<{ action?: unknown; url?: unknown } | null>) => {
      // Other windows can post messages here too, so only those from this frame count. The data
      // may be null or have another shape.
      if (source !== frame.current?.contentWindow || data?.action !== 'changeUrl') return;
      // A URL for which `toAppPath` returns null or undefined leads to the start page.
      void navigate(toAppPath(data.url) ?? '/');
      closeModal();
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [navigate, closeModal]);

  const leave = () => {
    closeModal();
    // If the page was opened by its own URL, going back would leave the app.
    void (hasPage ? navigate(-1) : navigate(routes.home, { replace: true }));
  };
  return (
    <StyledBody>
      {isLoading && <Loader size={100} />}
      <StyledFrame ref={frame} {...MODAL_FRAME} title={title} src={src} onLoad={() => setLoading(false)} />
      <StyledClose icon={faXmark} label={closeLabel} onClick={leave} />
    </StyledBody>
  );
}

const StyledBody = styled.div`
  position: relative;
  height: 100%;
`;

const StyledFrame = styled.iframe`
  display: block;
  width: 100%;
  height: 100%;
  border: none;
`;

const StyledClose = styled(Icon)`
  position: absolute;
  top: 0.5rem;
  right: 0.5rem;
  z-index: 1;
  border-radius: 50%;
  background: ${({ theme }) => theme.color.neutral[600]};
  color: ${({ theme }) => theme.color.white};
`;
