/*
 * Lets a new email address be added to the member's account and lists the existing ones. The typed
 * text is the state of this component, while the list comes from `user.emails`, so a new row
 * appears once the profile passed in contains it. Submitting the form runs `add`, which sends the
 * address and then empties the field. Header and rows share `StyledGrid`, whose column template
 * keeps them aligned although they are separate grids.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import { Button, Input, Label } from 'app/_components/FormElements';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { SavingToast, ToastVariant } from 'app/_components/ToastNotifications';
import { defaultContent } from 'app/_components/ToastNotifications/defaultContent';
import { isEmailAddress } from 'app/_helpers/isEmailAddress';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useAddNewEmail } from 'app/graphql/hooks/user/mutations/useAddNewEmail';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useSnackbar } from 'notistack';
import { type SubmitEvent, useState } from 'react';
import { EmailRow } from './EmailRow';
import { StyledGrid } from './StyledGrid';

/** The email addresses with which a member signs in and receives emails. */
export function EmailsSettings({ user }: { user: MemberProfile }) {
  const [newEmail, setNewEmail] = useState('');
  const { addNewEmail, loading } = useAddNewEmail({ userId: user.id });
  const { enqueueSnackbar } = useSnackbar();
  const addingText = useTranslate({ id: 'adding_new_email' });
  const placeholder = useTranslate({ id: 'enter_email_address' });
  // Worked out again on each render from the typed text. It decides whether the Add button is
  // shown, and `add` checks it too.
  const isValidEmail = isEmailAddress(newEmail);
  // A profile without a list is treated like an empty one: neither the header nor any row is
  // rendered.
  const emails = user.emails ?? [];

  // `newEmail` keeps the value from the render in which the form was submitted, while the updater
  // below receives the current text. If "first" was sent and the field now holds "second", they
  // differ and "second" stays; if it still holds "first", it is cleared.
  const add = async (event: SubmitEvent) => {
    // Without this the browser would submit the form itself and load a page.
    event.preventDefault();
    // Enter can submit the form even while the Add button is hidden, so validity is checked again
    // here. The `loading` test stops a second submission while the first is under way.
    if (!isValidEmail || loading) return;
    try {
      await addNewEmail(newEmail);
      // The member may have typed the next email address in the meantime.
      setNewEmail((typed) => (typed === newEmail ? '' : typed));
    } catch (error) {
      // The typed address is left in the field after a failure, so the member can correct it or
      // try again.
      enqueueSnackbar((error as Error).message, { content: defaultContent(ToastVariant.error) });
    }
  };
  return (
    <ShowHideWrapper id="profile-account-settings">
      {loading && <SavingToast message={`${addingText}...`} />}
      <Label>
        <Translate id="additional_email_addresses" />
      </Label>
      <StyledForm onSubmit={(event) => void add(event)}>
        <Input
          flexGrow
          type="email"
          value={newEmail}
          placeholder={placeholder}
          aria-label={placeholder}
          onChange={({ target }) => setNewEmail(target.value)}
        />
        {isValidEmail && <Button type="submit" secondary width="auto" text="Add" rightIcon={faPlus} />}
      </StyledForm>
      <StyledExplanation>
        Add additional email address and select the address where you would like to be notified. You can log
        in with any valid emails
      </StyledExplanation>
      {emails.length > 0 && (
        <StyledGrid>
          <T6>Addresses</T6>
          <T6>
            <Translate id="notify" />
          </T6>
          <T6>
            <Translate id="display" />
          </T6>
          <T6>
            <Translate id="remove" />
          </T6>
        </StyledGrid>
      )}
      {emails.map((email) => (
        <EmailRow key={email.id} email={email} userId={user.id} />
      ))}
    </ShowHideWrapper>
  );
}

const StyledForm = styled.form`
  display: flex;
  gap: 0.5rem;
  margin: 0.25rem 0 0.5rem;
`;

const StyledExplanation = styled(T6)`
  display: block;
  margin: 0 0.25rem 0.5rem;
`;
