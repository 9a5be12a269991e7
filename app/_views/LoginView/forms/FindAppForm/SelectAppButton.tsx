/*
 * Shows one found app as a button and, in the phone app, makes its domain the main domain.
 * Selecting stores the domain and the username, moves to the sign-in form and then reloads, in
 * that order.
 */
import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import { Button } from 'app/_components/FormElements/NewButton';
import { reload, setMainDomain } from 'app/_helpers/auth';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { loginRoutes } from 'app/_helpers/router/loginRoutes';
import { useLoginContext } from 'app/graphql/hooks/session/LoginContext';
import type { FoundApp } from 'app/graphql/hooks/session/query/useFindMyApp';
import { isNative } from 'app/native/isNative';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import { memo } from 'react';
import { useNavigate } from 'react-router';

/**
 * Connects the phone app to the chosen organization. Does nothing in browsers, where the domain already determines
 * it.
 */
export const SelectAppButton = memo(({ domain }: { domain: FoundApp }) => {
  const { username } = useLoginContext();
  const [, setTempUsername] = useLocalStorage(LocalStorageKey.tempUsername, '');
  const navigate = useNavigate();
  const select = async () => {
    if (!isNative()) return;
    // Awaited so that the domain is set before the page changes. LoginRedirect treats an empty
    // main domain as no choice.
    await setMainDomain(domain.domain_name ?? '');
    // The reload discards the state in memory, so the typed username is put into local storage
    // first.
    setTempUsername(username);
    // Replaces the history entry, so going back skips the search. It has to finish before the
    // reload, which then opens the sign-in form.
    await navigate(loginRoutes.login, { replace: true });
    reload();
  };
  return (
    <StyledButton onClick={() => void select()} rightIcon={faChevronRight}>
      <StyledName>
        {domain.app_name} ({domain.domain_name})
      </StyledName>
    </StyledButton>
  );
});

const StyledButton = styled(Button)`
  width: 18rem;
  max-width: calc(100vw - 3rem);
  margin: 0 auto 0.5rem;
`;

const StyledName = styled(T5)`
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;
