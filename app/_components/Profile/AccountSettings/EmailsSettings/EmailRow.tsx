/*
 * Shows an email address with its two switches and a delete button, and offers to resend the
 * verification email while the address is not valid. The address comes in through props and is not
 * copied into state, so a switch shows a change once a new `email` prop arrives. Changes go out
 * through mutation hooks bound to `userId`. Failures take two routes: the two switches leave the
 * message to their hooks, while deleting and resending show it from here.
 */
import { faTrash } from '@fortawesome/free-solid-svg-icons/faTrash';
import { SwitchControl } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useDeleteEmail } from 'app/graphql/hooks/user/mutations/useDeleteEmail';
import { useMakeEmailPrimary } from 'app/graphql/hooks/user/mutations/useMakeEmailPrimary';
import { useSendEmailVerifyEmail } from 'app/graphql/hooks/user/mutations/useSendEmailVerifyEmail';
import { useToggleShowEmailInProfile } from 'app/graphql/hooks/user/mutations/useToggleShowEmailInProfile';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useSnackbar } from 'notistack';
import { StyledGrid } from './StyledGrid';

interface EmailRowProps {
  /**
   * `emails` may be null in the profile, so null has to be stripped before the element type can be
   * taken.
   */
  email: NonNullable<MemberProfile['emails']>[number];
  userId: number;
}

/** One of the member's email addresses. Until it is confirmed, it gets no emails and nobody else sees it. */
export function EmailRow({ email, userId }: EmailRowProps) {
  const { address, valid, primary, showInProfile } = email;
  // Called just when the notify switch goes on. Switching off the primary address sends nothing,
  // so the member moves notifications by switching on another address.
  const { makeEmailPrimary } = useMakeEmailPrimary({ userId });
  // The toggle takes no argument at the call: the hook already holds the whole `email`, and the
  // switch's new position is not passed on.
  const { toggleShowEmailInProfile } = useToggleShowEmailInProfile({ userId, email });
  const { deleteEmail } = useDeleteEmail({ userId });
  // Needed for deleting, whose rejection is turned into a toast below instead of being ignored
  // like those of the switches.
  const { enqueueError } = useErrorSnackbar();
  const notifyLabel = useTranslate({ id: 'notify' });
  const displayLabel = useTranslate({ id: 'display' });
  const removeLabel = useTranslate({ id: 'remove' });
  // The hooks show their errors themselves.
  const ignoreError = () => undefined;
  // The switches and the delete button have the same labels in every row, so the group is named
  // after the address to tell the rows apart in a screen reader.
  return (
    <StyledGrid role="group" aria-label={address}>
      <StyledAddress>
        {address} {!valid && <ResendButton address={address} userId={userId} />}
      </StyledAddress>
      <div>
        <SwitchControl
          locked={!valid}
          aria-label={notifyLabel}
          checked={primary}
          onChange={({ target }) => target.checked && void makeEmailPrimary(address).catch(ignoreError)}
        />
      </div>
      <div>
        <SwitchControl
          locked={!valid}
          aria-label={displayLabel}
          checked={showInProfile}
          onChange={() => void toggleShowEmailInProfile().catch(ignoreError)}
        />
      </div>
      <div>
        <Icon
          icon={faTrash}
          label={removeLabel}
          onClick={onFirstClick(
            () => void deleteEmail(address).catch((error: Error) => enqueueError(error.message)),
          )}
        />
      </div>
    </StyledGrid>
  );
}

/**
 * Has its own component so that the mutation hook and its `loading` state exist just for addresses
 * that still need verification.
 */
function ResendButton({ address, userId }: { address: string; userId: number }) {
  const { sendEmailVerifyEmail, loading } = useSendEmailVerifyEmail({ userId });
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const refusal = useTranslate({ id: 'member_action_failed' });
  const resend = async () => {
    try {
      const { data } = await sendEmailVerifyEmail(address);
      // A missing result and a false answer both become an error here, so they reach the same
      // toast as a failed request.
      if (!data?.sendEmailVerifyEmail) throw new Error(refusal);
      enqueueSnackbar('Email Verification Email has been sent');
    } catch (error) {
      enqueueError((error as Error).message);
    }
  };
  return (
    <StyledResend type="button" disabled={loading} onClick={() => void resend()}>
      Resend
    </StyledResend>
  );
}

/**
 * A long address has no spaces to wrap at, so it may break anywhere instead of spilling out of its
 * grid column.
 */
const StyledAddress = styled(T6)`
  overflow-wrap: anywhere;
`;

const StyledResend = styled.button`
  ${bareButton}
  padding: 0.25rem;
  border-radius: 0.25rem;
  color: ${({ theme }) => theme.color.accentText};
  text-decoration: underline;
  ${focusRing}
`;
