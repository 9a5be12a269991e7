import { faRightFromBracket } from '@fortawesome/free-solid-svg-icons/faRightFromBracket';
import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import { Button } from 'app/_components/FormElements';
import { Glyph } from 'app/_components/Icon/Glyph';
import { lastActivityElsewhere } from 'app/_helpers/activity';
import { signOutWithoutPrompt } from 'app/_helpers/auth/goToLogout';
import { useInterval } from 'app/_helpers/hooks/useInterval';
import { routes } from 'app/_helpers/router/routes';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T2, T4 } from 'app/theme/typography';
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { StyledActions } from './StyledActions';

const AUTO_LOGOUT_SECONDS = 60;

/** How long the dialog shows that the session is over. */
const SIGNING_OUT_SECONDS = 2;

interface AutoLogoutModalBodyProps {
  closeModal: () => void;
  /** The time at which the member became idle. A laptop may have slept since, and somebody else may open it. */
  idleSince?: number;
}

/** Signs an idle member out unless they react in this or another tab. */
export default function AutoLogoutModalBody({ closeModal, idleSince }: AutoLogoutModalBodyProps) {
  const navigate = useNavigate();
  const [start] = useState(() => idleSince ?? Date.now());
  const findSecondsLeft = () => AUTO_LOGOUT_SECONDS - Math.round((Date.now() - start) / 1000);
  const [count, setCount] = useState(findSecondsLeft);

  /** Asks about unsaved content only if the member has clicked "Log out". */
  const signOut = (isByHand: boolean) => {
    closeModal();
    if (isByHand) void navigate(routes.logout);
    else signOutWithoutPrompt();
  };

  // Measured by the clock, since browsers limit timers in hidden tabs to one per minute.
  useInterval(() => {
    if (lastActivityElsewhere() > start) return closeModal();
    const left = findSecondsLeft();
    setCount(left);
    if (left <= -SIGNING_OUT_SECONDS) signOut(false);
  }, 1000);

  return (
    <StyledBody>
      <T4>
        <Translate id="log_out_message" />
      </T4>
      {count > 0 ? (
        <StyledCounter role="timer">
          {count} <Translate id="seconds" />
          ...
        </StyledCounter>
      ) : (
        <StyledCounter role="alert">
          <Glyph icon={faSpinner} spin /> <Translate id="signing_out" />
        </StyledCounter>
      )}
      <StyledActions>
        <Button tertiary width="auto" text={<Translate id="dismiss" />} onClick={closeModal} />
        <Button
          width="auto"
          text={<Translate id="sign_out" />}
          rightIcon={faRightFromBracket}
          onClick={() => signOut(true)}
        />
      </StyledActions>
    </StyledBody>
  );
}

const StyledBody = styled.div`
  display: flex;
  flex-direction: column;
  width: 20rem;
  max-width: 100%;
`;

const StyledCounter = styled(T2)`
  margin: 1rem 0;
  text-align: center;
`;
