/*
 * Asks for a type of directory and, for LDAP, for the connection details, which it sends through
 * `addLDAP`. The other types only bring up a notice and leave the submit button disabled. The
 * dialog closes on success. After a failure it stays open with the typed values and shows the
 * hook's error.
 */
import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import { Button, Input, Select } from 'app/_components/FormElements';
import { useAddLDAPAuth } from 'app/graphql/hooks/settings/mutations/useAddLDAPAuth';
import styled from 'app/theme/styled';
import { T3, T5, T7 } from 'app/theme/typography';
import { type SubmitEvent, useState } from 'react';

/**
 * "none" is the initial choice, which shows neither the fields nor the notice.
 */
const options = [
  { value: 'none', label: '' },
  { value: 'ldap', label: 'LDAP' },
  { value: 'google', label: 'Google' },
  { value: 'okta', label: 'Okta' },
  { value: 'oneLogin', label: 'OneLogin' },
  { value: 'adfs', label: 'ADFS' },
  { value: 'remote', label: 'Remote (Custom)' },
];
/**
 * Finds the label for the notice, such as "Okta" for "okta".
 */
const optionMap = new Map(options.map((option) => [option.value, option]));

/**
 * Serves as the empty form and as the list of fields, since its keys decide which inputs appear
 * and in what order. The type of `fieldLabels` demands a label for each key added here.
 */
const NOTHING = { name: '', ipAddress: '', port: '', username: '', password: '', searchDomainBase: '' };

const fieldLabels: Record<keyof typeof NOTHING, string> = {
  name: 'Name',
  ipAddress: 'IP address',
  port: 'Port',
  username: 'Username to bind',
  password: 'Password',
  searchDomainBase: 'Search domain base DN',
};

/** Adds an external directory as a sign-in source. */
export function ExternalSyncModalBody({ closeModal }: { closeModal: () => void }) {
  const [type, setType] = useState('none');
  // Typed values survive a change of type, which only hides the inputs.
  const [fields, setFields] = useState(NOTHING);
  const { addLDAP, loading, error } = useAddLDAPAuth();
  const isLDAP = type === 'ldap';

  const submit = (event: SubmitEvent) => {
    event.preventDefault();
    // Repeats the button's condition, so no request starts for another type or while one is
    // running.
    if (!isLDAP || loading) return;
    // The error from the hook is shown below.
    addLDAP(fields).then(closeModal, () => undefined);
  };
  return (
    <StyledForm onSubmit={submit}>
      <StyledTitle as="h2">Create new Auth</StyledTitle>
      <Select
        label="Select type of sync"
        options={options}
        value={type}
        onChange={({ target }) => setType(String(target.value))}
      />
      {isLDAP &&
        (Object.keys(NOTHING) as (keyof typeof NOTHING)[]).map((name) => (
          <Input
            key={name}
            label={fieldLabels[name]}
            type={name === 'password' ? 'password' : 'text'}
            value={fields[name]}
            onChange={({ target }) => setFields((previous) => ({ ...previous, [name]: target.value }))}
          />
        ))}
      {!isLDAP && type !== 'none' && (
        <T5>{`${optionMap.get(type)?.label} type setup is currently not available.`}</T5>
      )}
      <Button type="submit" text="Add new Auth" rightIcon={faChevronRight} disabled={!isLDAP || loading} />
      {error && <T7 role="alert">{error.message}</T7>}
    </StyledForm>
  );
}

const StyledForm = styled.form`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  width: 25rem;
  max-width: 100%;
`;

const StyledTitle = styled(T3)`
  margin: 0;
`;
