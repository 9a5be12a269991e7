import { faRightFromBracket } from '@fortawesome/free-solid-svg-icons/faRightFromBracket';
import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import { Button } from 'app/_components/FormElements';
import { Glyph } from 'app/_components/Icon/Glyph';
import { lastActivityElsewhere } from 'app/_helpers/activity';
import { signOutUnasked } from 'app/_helpers/auth/goToLogout';
import { useInterval } from 'app/_helpers/hooks/useInterval';
import { routes } from 'app/_helpers/router/routes';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T2, T4 } from 'app/theme/typography';
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { StyledActions } from './StyledActions';

const AUTO_LOGOUT_SECONDS = 60;

/** The two seconds in which the member reads that it is over. */
const SIGNING_OUT_SECONDS = 2;

interface AutoLogoutModalBodyProps {
  closeModal: () => void;
  /** While a laptop sleeps nobody is asked, and whoever opens it may be somebody else. */
  idleSince?: number;
}

/** Signs an idle member out unless the member reacts, here or in another tab. */
export default function AutoLogoutModalBody({ closeModal, idleSince }: AutoLogoutModalBodyProps) {
  const navigate = useNavigate();
  const [start] = useState(() => idleSince ?? Date.now());
  const findSecondsLeft = () => AUTO_LOGOUT_SECONDS - Math.round((Date.now() - start) / 1000);
  const [count, setCount] = useState(findSecondsLeft);

  /** Only a member who is there can be asked about unsaved content. */
  const signOut = (isByHand: boolean) => {
    closeModal();
    if (isByHand) void navigate(routes.logout);
    else signOutUnasked();
  };

  // Counted by the clock: browsers slow the timers of hidden pages down to one tick a minute.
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
