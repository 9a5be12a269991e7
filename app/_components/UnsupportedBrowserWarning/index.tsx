/*
 * Shows a full-height page with a picture, one button per suggested browser and a short
 * explanation. The buttons come from the BROWSERS list, and a click opens the address of its
 * entry. The component takes no props and keeps no state.
 */
import { faGlobe } from '@fortawesome/free-solid-svg-icons/faGlobe';
import { Glyph } from 'app/_components/Icon/Glyph';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

/**
 * The title is the React key, the tooltip and the visible label of a button, so each title has to
 * be unique.
 */
const BROWSERS = [
  { title: 'Microsoft Edge', url: 'https://www.microsoft.com/edge' },
  { title: 'Google Chrome', url: 'https://www.google.com/chrome' },
  { title: 'Mozilla Firefox', url: 'https://www.mozilla.org/firefox' },
  { title: 'Apple Safari', url: 'https://www.apple.com/safari' },
];

/** Shown instead of a screen that the browser doesn't support. */
export function UnsupportedBrowserWarning() {
  // The text tells the reader to check the links above, so the buttons have to stay before it.
  return (
    <StyledPage>
      <StyledIconArea>
        <img src="/fullIcon/1/views" alt="" width={120} height={120} />
      </StyledIconArea>
      <StyledBrowsers>
        {BROWSERS.map(({ title, url }) => (
          <StyledBrowser key={title} type="button" title={title} onClick={() => window.open(url, '_system')}>
            <Glyph icon={faGlobe} />
            <T6>{title}</T6>
          </StyledBrowser>
        ))}
      </StyledBrowsers>
      <StyledText>
        Your current browser isn't supported to run this app
        <br />
        Try most recent versions of Edge, Chrome, Firefox or Safari
        <br />
        Check the links above.
      </StyledText>
    </StyledPage>
  );
}

export default UnsupportedBrowserWarning;

/**
 * With border-box the padding counts towards the full height, and content that is taller scrolls
 * inside the page.
 */
const StyledPage = styled.main`
  display: flex;
  flex-direction: column;
  align-items: center;
  box-sizing: border-box;
  height: 100%;
  padding: 1rem;
  overflow-y: auto;
  text-align: center;
`;

/**
 * Doesn't shrink on a low screen; the page scrolls instead.
 */
const StyledIconArea = styled.div`
  display: flex;
  flex: none;
  align-items: center;
  height: 320px;
`;

const StyledBrowsers = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: center;
  gap: 1rem;
`;

const StyledBrowser = styled.button`
  ${bareButton}
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 0.5rem;
  font-size: 6em;
  ${focusRing}
`;

const StyledText = styled.p`
  margin-top: 20px;
  font-size: 1.2em;
`;
