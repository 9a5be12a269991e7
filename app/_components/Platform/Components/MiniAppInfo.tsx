/*
 * Lets a member edit an app's title, icon and screen type and posts the result as form data. The
 * values from the first render are kept as a baseline beside three editable states. On submit, the
 * app's detail is requested again, and the baseline, the edits and that fresh state are merged
 * before anything is sent. Whether this succeeds or fails, the dialog closes and then the caller's
 * refresh runs.
 */
import { Input, Select } from 'app/_components/FormElements';
import { Button } from 'app/_components/FormElements/NewButton';
import { getAppInfo, type MiniAppDisplayInfo } from 'app/_components/Platform/Utils/miniApps';
import { requestMiniAppDetail } from 'app/_components/Platform/Utils/useMiniAppDetail';
import { useCloseDialog, useSubmission } from 'app/_components/Platform/Utils/useSubmission';
import { byPart } from 'app/_helpers/mergeVersions';
import { checkedRequest } from 'app/_helpers/request';
import { useState } from 'react';
import MiniAppIcon from './MiniAppIcon';
import { DialogForm } from './styledComponents';

/**
 * `toDisplay` falls back to 'wide', so that value has to stay in this list for the select to show
 * a choice.
 */
const SCREEN_TYPES = [
  { value: 'external', label: 'External' },
  { value: 'wide', label: 'Wide' },
  { value: 'modal', label: 'Modal' },
];

interface Display {
  title: string;
  icon: File | string;
  screenType: string;
}

const mergeDisplays = byPart<Display>();

interface MiniAppInfoProps {
  appInfo: MiniAppDisplayInfo;
  /** Used if there is no title. */
  appName: string;
  account_id: string;
  mini_app_id: number;
  /** Called after every attempt to save. */
  refreshDetails: () => void;
}

/** How members see the app: its title, icon and where it opens. */
export default function MiniAppInfo({
  appInfo,
  appName,
  account_id,
  mini_app_id,
  refreshDetails,
}: MiniAppInfoProps) {
  const closeDialog = useCloseDialog();
  // The baseline and the refetched state both go through these defaults, so a value that the
  // server lacks doesn't count as a change: without a stored screen type, both read 'wide'.
  const toDisplay = (info: MiniAppDisplayInfo): Display => ({
    title: info.title || appName,
    icon: info.iconUrl ?? '',
    screenType: info.screenType || 'wide',
  });
  // Without a setter, this stays the state that the member started from, even if `appInfo` changes
  // while the form is open.
  const [opened] = useState(() => toDisplay(appInfo));
  const [title, setTitle] = useState(opened.title);
  const [icon, setIcon] = useState(opened.icon);
  const [screenType, setScreenType] = useState(opened.screenType);

  const { isSending, onSubmit } = useSubmission(async () => {
    try {
      // A colleague may have changed something since the dialog was opened.
      const now = toDisplay(getAppInfo(await requestMiniAppDetail(account_id, mini_app_id)));
      const display = mergeDisplays({ base: opened, edited: { title, icon, screenType }, now });
      const body = new FormData();
      body.append('title', display.title);
      // The icon travels in one of two fields. A string goes into `iconUrl`, with the text 'null'
      // in `icon`. A File goes into `icon`, with an empty `iconUrl`.
      body.append('iconUrl', typeof display.icon === 'string' ? display.icon : '');
      body.append('screenType', display.screenType);
      body.append('icon', typeof display.icon === 'string' ? 'null' : display.icon);
      const path = `/miniapp_information/${account_id}/platform/${mini_app_id}.json`;
      await checkedRequest(path, { method: 'POST', body });
    } finally {
      // In `finally`, so that a failed request closes the dialog, too, while its error still
      // passes on to `useSubmission`.
      closeDialog();
      refreshDetails();
    }
  });

  return (
    <DialogForm onSubmit={onSubmit}>
      <Input
        label="MiniApp Name"
        name="title"
        value={title}
        onChange={({ target }) => setTitle(target.value)}
      />
      <MiniAppIcon defaultIcon={appInfo.iconUrl} handleFileChange={setIcon} handleUrlChange={setIcon} />
      <Select
        fullWidth
        label="Open MiniApp in: "
        name="type"
        value={screenType}
        options={[{ value: '', label: 'Open MiniApp in', disabled: true }, ...SCREEN_TYPES]}
        onChange={({ target }) => setScreenType(String(target.value))}
      />
      <Button type="submit" center loading={isSending} text="Update" />
    </DialogForm>
  );
}
