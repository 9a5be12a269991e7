/*
 * Collects a name, a framework type, an optional zip file and a set of checkboxes, and posts them
 * as multipart form data. Checks run inside the submit callback before the request, and a failed
 * one throws, so that useSubmission shows its message and the form stays open. After a successful
 * request the account's app list is refreshed and the dialog closes.
 */
import { refreshPlatformApps } from 'app/_actions/platformActions';
import { Checkbox, Container, Input, Select } from 'app/_components/FormElements';
import { Button } from 'app/_components/FormElements/NewButton';
import { DialogForm } from 'app/_components/Platform/Components/styledComponents';
import { useCloseDialog, useSubmission } from 'app/_components/Platform/Utils/useSubmission';
import { makeDraftId } from 'app/_helpers/makeDraftId';
import { checkedRequest } from 'app/_helpers/request';
import type { LegacyDispatch } from 'app/_reducers/reducers';
import styled from 'app/theme/styled';
import { useState } from 'react';
import { useDispatch } from 'react-redux';

const TYPES = [
  { value: 'php', label: 'PHP Taluvren Plugin Framework' },
  { value: 'zip_frontend', label: 'Sketch Upload' },
];
/**
 * The keys serve as checkbox names, as entries in the wishes state and as field names in the
 * request. Adding an entry here or in ROOMS is enough to show it and send it.
 */
const DATABASES = { wants_mysql: 'Add MySQL Database', wants_postgresql: 'Add PostgreSQL Database' };
const ROOMS = {
  wants_training: 'Add Training Room',
  wants_support: 'Add Support Room',
  wants_chat: 'Add Realtime Chat Room',
};

/** Creates a mini app in the account, with the databases and rooms that it needs. */
export function MiniAppForm({ accountId }: { accountId: string }) {
  const dispatch = useDispatch<LegacyDispatch>();
  const closeDialog = useCloseDialog();
  const [draftId] = useState(makeDraftId);
  const [name, setName] = useState('');
  const [type, setType] = useState('php');
  const [zipFile, setZipFile] = useState<File>();
  // Holds the keys of the ticked checkboxes from both groups.
  const [wishes, setWishes] = useState<readonly string[]>([]);

  // Has to be async: useSubmission calls catch on the returned promise, and an error thrown
  // synchronously would bypass it.
  const { isSending, onSubmit } = useSubmission(async () => {
    if (!name) throw new Error('Please enter a name.');
    const body = new FormData();
    body.append('draft_id', draftId);
    body.append('app_name', name);
    body.append('type', type);
    // Unticked options are sent too. With just wants_chat ticked, wants_chat is "1" and the other
    // four fields are "0".
    for (const wish of Object.keys({ ...DATABASES, ...ROOMS }))
      body.append(wish, wishes.includes(wish) ? '1' : '0');
    // A file that was picked before switching back to another type stays in state, but is left out
    // of the request.
    if (type === 'zip_frontend') {
      if (!zipFile) throw new Error('A Zip file is required for Sketch Upload.');
      body.append('zip_frontend', zipFile);
    }
    await checkedRequest(`/apps/${accountId}/platform.json`, { method: 'POST', body });
    void dispatch(refreshPlatformApps(accountId));
    closeDialog();
  });

  // Renders one group of checkboxes. Both groups share the wishes state, and a change adds or
  // removes one key without touching the rest.
  const options = (label: string, texts: Record<string, string>) => (
    <Container label={label}>
      {Object.entries(texts).map(([wish, text]) => (
        <Checkbox
          key={wish}
          noBorder
          label={text}
          inlineLabel
          name={wish}
          checked={wishes.includes(wish)}
          onChange={(_event, isWanted) =>
            setWishes(isWanted ? [...wishes, wish] : wishes.filter((other) => other !== wish))
          }
        />
      ))}
    </Container>
  );
  return (
    <DialogForm onSubmit={onSubmit}>
      <Input
        label="MiniApp Name"
        name="app_name"
        value={name}
        onChange={({ target }) => setName(target.value)}
      />
      <Select
        fullWidth
        label="Base Container Framework Type"
        name="type"
        value={type}
        options={[{ value: '', label: 'More coming soon', disabled: true }, ...TYPES]}
        onChange={({ target }) => setType(String(target.value))}
      />
      {type === 'zip_frontend' && (
        <StyledFile
          type="file"
          label="Zip File of static html/css/javascript (must have a top level index.html or only one top level .html file)"
          name="zip_frontend"
          onChange={({ target }) => setZipFile(target.files?.[0])}
        />
      )}
      {options('Database Options', DATABASES)}
      {options('Room Options', ROOMS)}
      <Button type="submit" center loading={isSending} text="Create App" />
    </DialogForm>
  );
}

const StyledFile = styled(Input)`
  && .field-text {
    padding: 0.5rem 0.75rem;
  }
`;
