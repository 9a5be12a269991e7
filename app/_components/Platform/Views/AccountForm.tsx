/*
 * Renders a form with two stages that share one submit button. While domainOptions is undefined,
 * submitting runs verify, which sends the key and secret and stores the domains that come back.
 * Once they are stored, the domain and permission fields appear and submitting runs create, which
 * posts the account, reloads the account list and closes the dialog. Editing the key or secret
 * returns the form to the first stage. Both stages report problems by throwing, since
 * useSubmission shows what they reject with.
 */
import { getPlatformAccounts } from 'app/_actions/platformActions';
import { Input, Select } from 'app/_components/FormElements';
import { Button } from 'app/_components/FormElements/NewButton';
import { Permission, type PermissionValue } from 'app/_components/FormElements/Permission';
import type { SelectOption } from 'app/_components/FormElements/selectOption';
import { DialogForm } from 'app/_components/Platform/Components/styledComponents';
import { useCloseDialog, useSubmission } from 'app/_components/Platform/Utils/useSubmission';
import { makeDraftId } from 'app/_helpers/makeDraftId';
import { checkedRequest, request } from 'app/_helpers/request';
import type { LegacyDispatch } from 'app/_reducers/reducers';
import { type ChangeEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';

interface VerifyAnswer {
  verified?: boolean;
  domains?: SelectOption[];
  error?: string;
}

/**
 * Connects an account at the cloud provider: the key is checked first, then the member chooses its domain and
 * managers.
 */
export function AccountForm() {
  const dispatch = useDispatch<LegacyDispatch>();
  const closeDialog = useCloseDialog();
  // Made once per mounted form, so a second attempt after an error sends the same id.
  const [draft_id] = useState(makeDraftId);
  const [account, setAccount] = useState({ acc_name: '', key: '', secret: '', domain: '' });
  const [domainOptions, setDomainOptions] = useState<SelectOption[]>();
  // Undefined means that the current credentials have no accepted answer yet.
  const isVerified = domainOptions !== undefined;
  const rights = useRef<{ manage_account?: PermissionValue; manage_mini_apps?: PermissionValue }>({});
  const credentials = useRef('');
  // Rewritten on each render, so a verify call that is still waiting can read the newest input,
  // which its own closure can't see. The line break keeps pairs apart that would look alike when
  // joined: "ab" and "c" against "a" and "bc".
  credentials.current = `${account.key}\n${account.secret}`;

  const update = ({ target: { name, value } }: ChangeEvent<HTMLInputElement>) => {
    setAccount({ ...account, [name]: value });
    // The domains belong to the credentials that were checked. The name has no part in that check,
    // so typing it keeps them.
    if (name !== 'acc_name') setDomainOptions(undefined);
  };

  const verify = async () => {
    const asked = credentials.current;
    const { key, secret } = account;
    const { verified, domains, error } = await request<VerifyAnswer>('/verify_aws/1/platform.json', {
      method: 'POST',
      body: JSON.stringify({ key, secret }),
    });
    // The credentials have changed since this request was sent.
    if (asked !== credentials.current) return;
    // Uses the updater form because the name may have been edited while the request was running,
    // and spreading the old account would undo that. The domain is emptied because it may not be
    // among the new options.
    setAccount((typed) => ({ ...typed, domain: '' }));
    setDomainOptions(verified ? (domains ?? []) : undefined);
    if (error) throw new Error(error);
    if (!domains?.length) throw new Error('Route53 domains needed for building applications.');
  };
  const create = async () => {
    const { acc_name, key, secret, domain } = account;
    if (!acc_name) throw new Error('Please enter a name.');
    if (!domain) throw new Error('Please select a domain.');
    // The rights hold just the permissions that have reported a value; the others are absent from
    // the request.
    await checkedRequest('/accounts/1/platform.json', {
      method: 'POST',
      body: JSON.stringify({ draft_id, key, secret, name: acc_name, domain, ...rights.current }),
    });
    // Not awaited, so the dialog closes without waiting for the list.
    void dispatch(getPlatformAccounts());
    closeDialog();
  };
  const { isSending, onSubmit } = useSubmission(isVerified ? create : verify);

  return (
    <DialogForm onSubmit={onSubmit}>
      <Select
        label="Account Type"
        name="account_type"
        value="aws"
        options={[
          { value: '', label: 'Select Account Type', disabled: true },
          { value: 'aws', label: 'aws' },
        ]}
      />
      <Input label="Account Name" name="acc_name" value={account.acc_name} onChange={update} />
      <Input label="AWS Access Key" name="key" value={account.key} onChange={update} />
      <Input
        label="AWS Access Secret"
        name="secret"
        type="password"
        autoComplete="new-password"
        value={account.secret}
        onChange={update}
      />
      {isVerified && (
        <>
          <Select
            name="domain"
            title="Domain For Mini apps"
            aria-label="Domain For Mini apps"
            value={account.domain}
            options={[{ value: '', label: 'Select From Route53', disabled: true }, ...domainOptions]}
            onChange={({ target }) => setAccount({ ...account, domain: String(target.value) })}
          />
          <Permission
            title="Manage Account Permissions"
            onChange={(value) => {
              rights.current.manage_account = value;
            }}
          />
          <Permission
            title="Manage Mini Apps Permissions"
            onChange={(value) => {
              rights.current.manage_mini_apps = value;
            }}
          />
        </>
      )}
      <Button type="submit" center loading={isSending} text={isVerified ? 'Create Account' : 'Verify'} />
    </DialogForm>
  );
}
