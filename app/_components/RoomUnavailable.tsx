/*
 * Fills the place of a room with a centered notice and a button that leads to the home feed. It
 * takes no props, so the text is the same whatever the reason.
 */
import { faDoorClosed } from '@fortawesome/free-solid-svg-icons/faDoorClosed';
import { Button } from 'app/_components/FormElements';
import { Glyph } from 'app/_components/Icon/Glyph';
import { routes } from 'app/_helpers/router/routes';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T4, T6 } from 'app/theme/typography';
import { useNavigate } from 'react-router';

/** Shown instead of a room that was deleted, or that is private and doesn't include the member. */
export function RoomUnavailable() {
  const navigate = useNavigate();
  // The status role lets screen readers announce the notice without interrupting.
  return (
    <StyledNotice role="status">
      <StyledGlyph icon={faDoorClosed} />
      <T4 as="h1">
        <Translate id="room_unavailable" />
      </T4>
      <T6 as="p">
        <Translate id="room_unavailable_hint" />
      </T6>
      <Button
        width="auto"
        text={<Translate id="back_to_home_feed" />}
        onClick={() => void navigate(routes.home)}
      />
    </StyledNotice>
  );
}

/**
 * With border-box, the padding counts toward the full height; otherwise the notice would be 3rem
 * too tall and could scroll. The margins are reset so that gap alone sets the spacing.
 */
const StyledNotice = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  justify-content: center;
  gap: 0.75rem;
  box-sizing: border-box;
  height: 100%;
  padding: 1.5rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  text-align: center;
  h1,
  p {
    margin: 0;
  }
`;

const StyledGlyph = styled(Glyph)`
  color: ${({ theme }) => theme.color.neutral[300]};
  font-size: 4rem;
`;
