import { isLoggedIn } from 'app/_helpers/auth';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { uuid } from 'app/_helpers/uuid';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { useTenantUrl } from 'app/graphql/hooks/settings/useTenantUrl';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { MEMBER_TEXT } from 'app/plugins/zFrame/senders';
import styled from 'app/theme/styled';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { ParsedContentProps } from './ParsedContent';

const WIDTH_CHECK_DELAY = 100;

interface FrameMessage {
  id?: unknown;
  action?: unknown;
  width?: unknown;
  height?: unknown;
}

type IframeContentProps = Pick<ParsedContentProps, 'textContent' | 'isPlugin'>;

/** The embedded page receives the reader's name, except on the sign-in page, where nobody is signed in. */
export function IframeContent(props: IframeContentProps) {
  return isLoggedIn() ? <MemberFrame {...props} /> : <CodeFrame {...props} />;
}

function MemberFrame(props: IframeContentProps) {
  const { data: user } = useUser();
  return <CodeFrame {...props} name={user?.displayName} />;
}

/**
 * Shows a text that is a complete page in an iframe, where its code can't access the app. The page in the iframe
 * requests the text and reports its size. It is then scaled to the available width.
 */
function CodeFrame({ textContent, isPlugin = false, name }: IframeContentProps & { name?: string }) {
  const [sentId] = useState(uuid);
  const { zelapp_id } = useAppSettings();
  const tenantUrl = useTenantUrl();
  const [content, setContent] = useState<{ width: number; height: number } | null>(null);
  const [available, setAvailable] = useState(0);
  const container = useRef<HTMLDivElement>(null);
  const frame = useRef<HTMLIFrameElement>(null);
  const reply = useLatest({ content: textContent, name, id: sentId });

  useEffect(() => {
    const handleIframeContentMessage = ({ source, origin, data }: MessageEvent<FrameMessage | null>) => {
      const sender = frame.current?.contentWindow;
      // Another window could know the id, so only the iframe itself gets the text.
      if (!sender || source !== sender || data?.id !== sentId) return;
      // A page with an opaque origin can only be addressed with "*".
      if (data.action === 'ready') sender.postMessage(reply.current, origin === 'null' ? '*' : origin);
      const [width, height] = [Number(data.width), Number(data.height)];
      if (data.action === 'size' && width > 0 && height >= 0) setContent({ width, height });
    };
    window.addEventListener('message', handleIframeContentMessage);
    return () => window.removeEventListener('message', handleIframeContentMessage);
  }, [sentId, reply]);

  const followWidth = useDebounce(setAvailable, WIDTH_CHECK_DELAY);
  useLayoutEffect(() => {
    const element = container.current;
    if (!element) return;
    setAvailable(element.clientWidth);
    const observer = new ResizeObserver(() => followWidth(element.clientWidth));
    observer.observe(element);
    return () => observer.disconnect();
  }, [followWidth]);

  const ratio = content && available > 0 ? available / content.width : 1;
  const size = content && ratio !== 1 ? content : { width: '100%', height: '100%' };
  return (
    <div
      ref={container}
      style={{ width: '100%', height: content ? content.height * ratio : '100%' }}
      {...(!isPlugin && MEMBER_TEXT)}
    >
      <StyledIframeContainer style={{ ...size, transform: `scale(${ratio})`, opacity: content ? 1 : 0 }}>
        <StyledIframe
          ref={frame}
          title="HTML content"
          src={`${tenantUrl}/${zelapp_id}/views/iframe/${sentId}`}
          style={size}
          scrolling="no"
        />
      </StyledIframeContainer>
    </div>
  );
}

const StyledIframeContainer = styled.div`
  overflow: hidden;
  transform-origin: top left;
  transition: opacity 0.3s ease;
`;

const StyledIframe = styled.iframe`
  display: block;
  margin: 0;
  border: none;
`;
