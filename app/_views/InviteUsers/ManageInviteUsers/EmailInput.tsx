/*
 * Edits one email address and finds out whether it belongs to a member. The parent owns the
 * address and its state: typing reports a new value, the returned props start the lookup, and the
 * answer is reported back the same way. Only the error text is kept here.
 */
import { faCircleCheck } from '@fortawesome/free-solid-svg-icons/faCircleCheck';
import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import { faTriangleExclamation } from '@fortawesome/free-solid-svg-icons/faTriangleExclamation';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { Input } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { isEmailAddress } from 'app/_helpers/isEmailAddress';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import { retryUntilSuccess } from 'app/_helpers/retry';
import { useLazySearchForMemberByEmail } from 'app/graphql/hooks/search/query/useLazySearchForMemberByEmail';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useTheme } from 'app/theme/useTheme';
import { useEffect, useEffectEvent, useId, useState } from 'react';

/**
 * While isLookingUp is true, isValid is still false. The final report leaves isLookingUp out, so
 * the parent must take its absence as the end of the lookup.
 */
export interface EmailReport {
  email: string;
  isValid: boolean;
  isLookingUp?: boolean;
}

interface EmailInputProps extends EmailReport {
  onChange: (report: EmailReport) => void;
  onRemove: () => void;
}

/** An email address and whether it can be invited: it must not belong to a member. */
export function EmailInput({ email, isValid, isLookingUp = false, onChange, onRemove }: EmailInputProps) {
  const { searchForMemberByEmail } = useLazySearchForMemberByEmail();
  const [error, setError] = useState('');
  const errorId = useId();
  const placeholder = useTranslate({ id: 'email_address' });
  const removeLabel = useTranslate({ id: 'remove' });
  const isMemberText = useTranslate({ id: 'invite_email_error' });

  // An effect event sees the latest email, callback and translation without being a dependency.
  // Otherwise a new onChange function from the parent would restart the lookup.
  const settle = useEffectEvent((isMember: boolean) => {
    setError(isMember ? isMemberText : '');
    onChange({ email, isValid: !isMember });
  });
  // Each change to another well-formed address starts a new lookup and makes the previous one
  // stale. The parent must pass the reported isLookingUp back, or no lookup starts.
  useEffect(() => {
    if (!isLookingUp) return;
    // Ignores the response if the input has changed since.
    let isOvertaken = false;
    setError('');
    // Returning undefined for a stale lookup ends the retries, which would otherwise go on asking
    // about an old address.
    const ask = async () => (isOvertaken ? undefined : searchForMemberByEmail(email));
    // Shows the failure while the retries go on. The final answer replaces or clears the message.
    const showFailure = (failure: unknown) => !isOvertaken && setError((failure as Error).message);
    void retryUntilSuccess(ask, showFailure).then((response) => {
      // A stale lookup must not settle, because its answer would be reported for the address now
      // in the field.
      if (!isOvertaken) settle(Boolean(response?.searchForMemberByEmail));
    });
    // Runs when the address changes, the lookup ends or the row is removed.
    return () => {
      isOvertaken = true;
    };
  }, [email, isLookingUp, searchForMemberByEmail]);

  return (
    <>
      <StyledRow>
        <StyledField>
          <Input
            autoFocus
            type="email"
            value={email}
            placeholder={placeholder}
            aria-label={placeholder}
            aria-invalid={Boolean(error)}
            aria-describedby={error ? errorId : undefined}
            onChange={({ target: { value } }) =>
              onChange({ email: value, isValid: false, isLookingUp: isEmailAddress(value) })
            }
          />
          <StyledStatus>
            <Status email={email} isValid={isValid} isLookingUp={isLookingUp} />
          </StyledStatus>
        </StyledField>
        <Icon icon={faXmark} label={removeLabel} onClick={onFirstClick(onRemove)} />
      </StyledRow>
      {error && (
        <StyledError id={errorId} role="alert">
          {error}
        </StyledError>
      )}
    </>
  );
}

/**
 * The order matters: a lookup hides the other states. An unfinished address shows the warning, an
 * accepted one the spinner and then the tick or the warning. An empty field shows nothing.
 */
function Status({ email, isValid, isLookingUp }: EmailReport) {
  const { accentText, fadedText } = useTheme().color;
  if (isLookingUp) return <Icon icon={faSpinner} spin />;
  if (isValid) return <Icon icon={faCircleCheck} color={accentText} />;
  return email && <Icon icon={faTriangleExclamation} color={fadedText} />;
}

const StyledRow = styled.div`
  display: flex;
`;

/**
 * The anchor for the status icon. The extra padding keeps typed text from running under it.
 */
const StyledField = styled.div`
  position: relative;
  flex: 1;
  min-width: 0;
  .field-text {
    padding-inline-end: 2.5rem;
  }
`;

/**
 * Lets clicks through, so that a click on the icon still reaches the input.
 */
const StyledStatus = styled.div`
  position: absolute;
  inset-block-start: 0;
  inset-inline-end: 0;
  pointer-events: none;
`;

const StyledError = styled(T6)`
  display: block;
  padding: 0.25rem;
`;
