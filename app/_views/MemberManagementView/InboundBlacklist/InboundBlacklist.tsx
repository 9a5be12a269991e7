/*
 * Combines a form for adding a blacklist entry with the list of existing ones. The typed text is
 * checked on each render, and the result drives the status icon, the button and the submit handler
 * alike. Adding and loading have separate flags, so the list stays visible while an entry is being
 * added.
 */
import { faCircleCheck } from '@fortawesome/free-solid-svg-icons/faCircleCheck';
import { faTriangleExclamation } from '@fortawesome/free-solid-svg-icons/faTriangleExclamation';
import { Error as ErrorBox, Loader } from 'app/_components/elements';
import { Button, Input } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { isEmailAddress } from 'app/_helpers/isEmailAddress';
import { useAddToBlacklist } from 'app/graphql/hooks/blacklist/mutations/useAddToBlacklist';
import { useBlacklist } from 'app/graphql/hooks/blacklist/query/useBlacklist';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { type SubmitEvent, useState } from 'react';
import { BlacklistItem } from './BlacklistItem';

/** The email addresses and domains, such as "@example.com", whose mail the server rejects. */
export function InboundBlacklist() {
  const [text, setText] = useState('');
  const { addToBlacklist, loading: isAdding } = useAddToBlacklist();
  const { data: entries, loading, error } = useBlacklist();
  const toastFailure = useFailureToast();
  const placeholder = useTranslate({ id: 'blacklist_input_placeholder' });
  const isValid = isEmailAddress(text) || isEmailAddress(`test${text}`);

  const add = (event: SubmitEvent) => {
    event.preventDefault();
    // Repeats the button's condition, so the handler itself sends nothing for invalid text or
    // during a running request.
    if (!isValid || isAdding) return;
    toastFailure(addToBlacklist(text)).then(
      // The member may have typed the next entry in the meantime.
      () => setText((typed) => (typed === text ? '' : typed)),
      () => undefined,
    );
  };
  // The entries are mapped even during loading or after an error, so the hook has to supply an
  // array in those cases too.
  return (
    <StyledColumn onSubmit={add}>
      <StyledField>
        <Input
          value={text}
          placeholder={placeholder}
          aria-label={placeholder}
          onChange={({ target }) => setText(target.value)}
        />
        {text && <StyledStatus icon={isValid ? faCircleCheck : faTriangleExclamation} />}
      </StyledField>
      <Button
        type="submit"
        padded
        text={<Translate id="blacklist_add_button" />}
        disabled={!isValid || isAdding}
        loading={isAdding}
      />
      {loading && <Loader isRelative size={60} />}
      {error && <ErrorBox error={error} />}
      {entries.map((item) => (
        <BlacklistItem key={item.id} item={item} />
      ))}
    </StyledColumn>
  );
}

const StyledColumn = styled.form`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  box-sizing: border-box;
  width: 26rem;
  max-width: 100%;
  margin: 0 auto;
  padding: 0.75rem 0.5rem;
`;

/**
 * The anchor for the status icon. The end padding keeps long text from running underneath it.
 */
const StyledField = styled.div`
  position: relative;
  .field-text {
    padding-inline-end: 2.5rem;
  }
`;

const StyledStatus = styled(Icon)`
  position: absolute;
  inset-block-start: 0;
  inset-inline-end: 0;
`;
