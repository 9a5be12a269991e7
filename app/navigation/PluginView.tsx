/*
 * Opens a menu link by its type: modal in a dialog, wide in an iframe that fills the pane, and
 * others through openExternal. usePluginSource builds the address, and useAtOpening holds it
 * together with the settings while opening stays the same. The effect runs when opening changes
 * and starts the work. It shares one loading flag with openExternal and the iframe's load event,
 * and this flag decides whether the loader is shown.
 */
import { Loader } from 'app/_components/elements/NewLoader';
import { ModalType, useModal } from 'app/_components/Modals';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { reasonOf } from 'app/_helpers/retry';
import { routes } from 'app/_helpers/router/routes';
import { withinClick } from 'app/_helpers/withinClick';
import type { MenuLinkPluginSettings } from 'app/graphql/hooks/menu/query/useMenuPluginsSettings';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { isNative } from 'app/native/isNative';
import { openExternalLink } from 'app/native/openExternalLink';
import { getPluginUrl, openSSOLink, type PluginParameter } from 'app/plugins/pluginLinkUtils';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useEffect, useRef, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { pages } from './pages';
import { RouteDelayedRedirect } from './RouteLeavingGuard';
import { useProfileLink } from './useProfileLink';

/** The name of the wide page's iframe, as the target of a sign-on form. */
const WIDE_FRAME = 'taluvren-link-frame';

const NO_ACCESS = "You don't have access to this link";

interface PluginViewProps {
  /** Changes each time the member opens the link. */
  opening: string;
  pluginSettings: MenuLinkPluginSettings;
}

/** Shows an external page: in the whole pane, in a dialog, or in its own window. */
export default function PluginView({ opening, pluginSettings }: PluginViewProps) {
  const newest = { settings: pluginSettings, src: usePluginSource(pluginSettings) };
  // Settings and address are kept as one value, so they belong to the same opening.
  const { settings, src } = useAtOpening(opening, newest);
  const { type, value, submitType, isSSOLink } = settings;
  const navigate = useNavigate();
  const { openModal } = useModal();
  const { enqueueError } = useErrorSnackbar();
  const { loading, setLoading, openExternal } = useOpenExternal(settings, src);
  const frame = useRef<HTMLIFrameElement>(null);
  useClosingNotice(frame);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the member opens the link, so that the page doesn't reopen while they use it
  useEffect(() => {
    let isShown = true;
    if (type === 'modal') {
      setLoading(false);
      // The early return skips the cleanup below, which only the sign-on of a wide page needs.
      return openModal(ModalType.iframe, { fullScreen: true }, { src, title: value });
    }
    // A wide page without sign-on needs no step here: the iframe loads src by itself, and its load
    // event clears the flag.
    if (type !== 'wide') void openExternal();
    else if (isSSOLink) {
      // The target has to equal the iframe's name, or the sign-on would open elsewhere. With
      // submitType POST the iframe gets no src, so its content comes from this submission.
      openSSOLink({ target: WIDE_FRAME, src, submitType: submitType ?? '' }).then(
        () => setLoading(false),
        () => {
          // Navigates only while this opening is still current. A late failure would otherwise
          // take the member away from the page they have moved on to. The message appears in both
          // cases.
          if (isShown) void navigate(routes.home, { replace: true });
          enqueueError(NO_ACCESS);
        },
      );
    }
    return () => {
      isShown = false;
    };
  }, [opening]);

  return (
    <StyledPluginView>
      {loading && <Loader size={100} />}
      {type === 'external' && !loading && (
        <StyledPlaceholder>
          <T6>This link has opened in an external window</T6>
          <StyledOpenAgain type="button" onClick={() => void openExternal()}>
            <T6>Open Link again</T6>
          </StyledOpenAgain>
        </StyledPlaceholder>
      )}
      {type === 'wide' && (
        <StyledFrame
          ref={frame}
          name={WIDE_FRAME}
          title={value}
          src={submitType === 'POST' ? undefined : src || undefined}
          onLoad={() => setLoading(false)}
        />
      )}
      {type === 'modal' && pages.home}
      <RouteDelayedRedirect />
    </StyledPluginView>
  );
}

/** Keeps the value from when the link was opened, so that later changes don't affect the open page. */
function useAtOpening<Value>(opening: string, value: Value) {
  const [kept, setKept] = useState({ opening, value });
  // Setting state during render makes React discard this pass and render again at once, now with
  // the new value. The keys are equal then, so it doesn't loop. If the settings change while
  // opening stays the same, the kept value is returned.
  if (kept.opening !== opening) setKept({ opening, value });
  return kept.value;
}

function usePluginSource(settings: MenuLinkPluginSettings) {
  const { url, hasCustomMobileUrl, mobileUrl, sendSession, params, deepLink } = settings;
  const { data: user } = useUser();
  const location = useLocation();
  // The mobile address needs all three: the native app, the flag and a non-empty mobileUrl. If one
  // is missing, url is used.
  const baseUrl = (isNative() && hasCustomMobileUrl && mobileUrl) || url || '';
  return getPluginUrl({
    baseUrl,
    sendSession,
    params: (params ?? []) as PluginParameter[],
    user,
    deepLink,
    location,
  });
}

/**
 * Opens the link outside the pane in one of three ways. Sign-on is checked first, so a link that
 * also has isLinkInUserProfile set is still opened by sign-on. The last way opens src itself.
 */
function useOpenExternal(settings: MenuLinkPluginSettings, src: string) {
  const { isSSOLink, submitType, isLinkInUserProfile, profileFieldName } = settings;
  // Starts as true, so that the first render shows the loader and not the placeholder, which would
  // claim that the link has already opened.
  const [loading, setLoading] = useState(true);
  const { enqueueError } = useErrorSnackbar();
  const findProfileLink = useProfileLink();
  const openExternal = async () => {
    setLoading(true);
    if (isSSOLink) {
      // The catch turns a failure into a message and lets the function go on, so that the loading
      // flag is still cleared.
      await openSSOLink({ src, submitType: submitType ?? '' }).catch(() => enqueueError(NO_ACCESS));
    } else if (isLinkInUserProfile) {
      try {
        const link = await findProfileLink(profileFieldName ?? '');
        // Browsers tie new windows to a recent click, and the lookup before this can take a while.
        // The wait therefore comes directly before the link opens.
        await withinClick();
        if (link) openExternalLink(link);
        else enqueueError('Link not found in user profile.');
      } catch (error) {
        // Reached if the lookup fails. A lookup that succeeds without a link has its own message
        // above.
        enqueueError(await reasonOf(error));
      }
    } else {
      await withinClick();
      openExternalLink(src, { keepsOpener: true });
    }
    setLoading(false);
  };
  return { loading, setLoading, openExternal };
}

/** Notifies a wide page shortly before it closes. */
function useClosingNotice(frame: React.RefObject<HTMLIFrameElement | null>) {
  useEffect(() => {
    const passOn = ({ data, source }: MessageEvent) => {
      // Reacts just to the notice that this window posts to itself. The same text from an iframe
      // or another window has a different source and is ignored.
      if (data !== 'delayed-route-redirect' || source !== window) return;
      // The listener is there for every link type, but without a wide iframe the ref is null and
      // nothing is sent.
      frame.current?.contentWindow?.postMessage('widePluginViewClosing', '*');
    };
    window.addEventListener('message', passOn);
    return () => window.removeEventListener('message', passOn);
  }, [frame]);
}

/**
 * The z-index of 0 creates a stacking context, which keeps the iframe's negative z-index inside
 * this pane. Without it the iframe could end up behind the backgrounds of outer elements.
 */
const StyledPluginView = styled.div`
  position: relative;
  z-index: 0;
  max-width: 100%;
  height: 100%;
  overflow: hidden;
`;

const StyledPlaceholder = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  justify-content: center;
  gap: 1rem;
  height: 100%;
  color: ${({ theme }) => theme.color.neutral[500]};
`;

const StyledOpenAgain = styled.button`
  padding: 0.5rem 1rem;
  border: none;
  border-radius: 0.375rem;
  background: none;
  color: ${({ theme }) => theme.color.accentText};
  cursor: pointer;
  ${innerFocusRing}
`;

/**
 * Lies below its siblings, so that the loader stays visible while the page loads.
 */
const StyledFrame = styled.iframe`
  position: absolute;
  inset: 0;
  z-index: -1;
  width: 100%;
  height: 100%;
  border: none;
`;
