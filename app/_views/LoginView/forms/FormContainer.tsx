import { Loader } from 'app/_components/elements/NewLoader';
import { type LoginResult, useLoginContext } from 'app/graphql/hooks/session/LoginContext';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';
import { ClassicSwitch } from './ClassicSwitch';
import { useLoginOutcome } from './useLoginOutcome';

interface FormContainerProps {
  children: ReactNode;
  /** The result of a sign-in with a password. */
  loginResponse?: LoginResult | null;
  error?: { message: string } | null;
}

/** The card around every form of the sign-in page. It opens the app once the member is signed in. */
export function FormContainer({ children, loginResponse, error }: FormContainerProps) {
  const { app_logo, app_name } = useAppSettings();
  const { wait } = useLoginContext();
  useLoginOutcome({ loginResponse, error });
  return (
    <StyledFrame>
      <StyledCard>
        <ClassicSwitch />
        {app_logo && <StyledLogo src={app_logo} alt={app_name} />}
        {wait ? <Loader size={45} isRelative text={<Translate id="waiting" />} /> : children}
      </StyledCard>
    </StyledFrame>
  );
}

/** Two fifths of the free height are above the card. */
const StyledFrame = styled.div`
  display: flex;
  flex-direction: column;
  min-height: 100%;
  &::before {
    content: '';
    flex: 2 0 0.5rem;
  }
  &::after {
    content: '';
    flex: 3 0 0.5rem;
  }
`;

const StyledCard = styled.div`
  position: relative;
  flex: none;
  box-sizing: border-box;
  width: 22rem;
  max-width: calc(100vw - 1rem);
  margin: 0 auto;
  padding: 1rem 1rem 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.medium};
  animation: ${fadeIn} 750ms;
`;

const StyledLogo = styled.img`
  display: block;
  width: 100%;
  margin-bottom: 1rem;
`;
