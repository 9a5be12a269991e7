/*
 * Shows a menu link plug-in as a card with its picture, title, resolved address and active switch.
 * The pencil opens the settings form within the card, and cancelling closes it; that state lives
 * in the shared open forms context, not in the card. LinkLine works out the address from the
 * options, the signed-in user and the current location, and opens it on a click.
 */
import { faArrowUpRightFromSquare } from '@fortawesome/free-solid-svg-icons/faArrowUpRightFromSquare';
import { faClockRotateLeft } from '@fortawesome/free-solid-svg-icons/faClockRotateLeft';
import { faKey } from '@fortawesome/free-solid-svg-icons/faKey';
import { Picture } from 'app/_components/elements/Picture';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import type { ManagedPlugin } from 'app/graphql/hooks/plugins/query/useAllPlugins';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { openExternalLink } from 'app/native/openExternalLink';
import type { MenuLinkOptions } from 'app/plugins/MenuLink/MenuLinkOptions';
import type { PluginOptions } from 'app/plugins/PluginSettings/PluginSettingsContext';
import { getPluginUrl, openSSOLink } from 'app/plugins/pluginLinkUtils';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T5, T6 } from 'app/theme/typography';
import { useLocation } from 'react-router';
import { ActivePluginSwitch } from './ActivePluginSwitch';
import { EditPencil, SettingsForm, StyledCard, StyledHeader, StyledTitle } from './cardParts';
import { useOpenFormsContext } from './OpenFormsContext';

export function MenuLinkPluginCard({ plugin }: { plugin: ManagedPlugin }) {
  const { id, type, isLegacy, acl } = plugin;
  const forms = useOpenFormsContext();
  const isOpen = forms.isOpen(plugin);
  // A plug-in without options gets no card. The check comes after the hook call, as hooks must not
  // be skipped.
  if (!plugin.options) return null;
  // The cast checks nothing at run time, so fields may still be absent; LinkLine defaults the URL
  // for that reason.
  const options = plugin.options as MenuLinkOptions;
  // The pencil and the form exclude each other. A legacy plug-in additionally passes MenuLink as
  // type, while formType remains the plug-in's own type.
  return (
    <StyledCard>
      <StyledHeader>
        {options.iconUrl && <StyledPicture src={options.iconUrl} />}
        <StyledTitle>
          <T5>{options.title}</T5>
          <LinkLine options={options} />
        </StyledTitle>
        {isLegacy && <Glyph icon={faClockRotateLeft} />}
        {!isOpen && <EditPencil onClick={() => forms.setOpen(plugin, true)} />}
        <ActivePluginSwitch plugin={plugin} />
      </StyledHeader>
      {isOpen && (
        <SettingsForm
          formType={type}
          pluginId={id}
          options={plugin.options as PluginOptions}
          acl={acl}
          type={isLegacy ? PluginType.MenuLink : undefined}
          onCancel={() => forms.setOpen(plugin, false)}
        />
      )}
    </StyledCard>
  );
}

/** The URL that the link has for the signed-in member. A click opens it. */
function LinkLine({ options }: { options: MenuLinkOptions }) {
  const { url = '', sendSession, params, deepLink, isSSOLink, submitType } = options;
  const { data: user } = useUser();
  const location = useLocation();
  const { enqueueError } = useErrorSnackbar();
  // Worked out on each render, so the address follows when the user data arrives or the location
  // changes.
  const link = getPluginUrl({ baseUrl: url, sendSession, params, user, deepLink, location });
  if (!link) return null;
  // An ordinary link is opened directly. Single sign-on is asynchronous, and if it is rejected,
  // the member sees an error message.
  const open = () => {
    if (!isSSOLink) return openExternalLink(link, { keepsOpener: true });
    openSSOLink({ src: link, submitType }).catch(() => enqueueError("You don't have access to this link"));
  };
  // The replacement affects the displayed text alone; a click uses the full link. For example,
  // "?shared_key=abc&x=1" is shown as "?shared_key=&x=1", because the match stops at the next "&"
  // or "#".
  return (
    <StyledLine type="button" onClick={open}>
      <Glyph icon={faArrowUpRightFromSquare} />
      {isSSOLink && <Glyph icon={faKey} />}
      {/* Leaves out the session key, since it gives access to the member's account. */}
      <StyledAddress>{link.replace(/([?&]shared_key=)[^&#]*/, '$1')}</StyledAddress>
    </StyledLine>
  );
}

/**
 * Cover crops a picture that isn't square instead of distorting it within the circle.
 */
const StyledPicture = styled(Picture)`
  width: 2.5rem;
  height: 2.5rem;
  border-radius: 50%;
  object-fit: cover;
`;

/**
 * The maximum width keeps a long address inside the card, so that the text can be cut off.
 */
const StyledLine = styled.button`
  ${bareButton}
  display: flex;
  align-items: center;
  gap: 0.375rem;
  max-width: 100%;
  border-radius: 0.25rem;
  color: ${({ theme }) => theme.color.accentText};
  ${focusRing}
`;

/**
 * Keeps the address on one line and ends it with an ellipsis if it doesn't fit.
 */
const StyledAddress = styled(T6)`
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;
