import { Input, Select } from 'app/_components/FormElements';
import { Button } from 'app/_components/FormElements/NewButton';
import type { MiniAppDisplayInfo } from 'app/_components/Platform/Utils/miniApps';
import { useCloseDialog, useSubmission } from 'app/_components/Platform/Utils/useSubmission';
import { checkedRequest } from 'app/_helpers/request';
import { useState } from 'react';
import MiniAppIcon from './MiniAppIcon';
import { DialogForm } from './styledComponents';

const SCREEN_TYPES = [
  { value: 'external', label: 'External' },
  { value: 'wide', label: 'Wide' },
  { value: 'modal', label: 'Modal' },
];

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
  const [title, setTitle] = useState(appInfo.title || appName);
  const [icon, setIcon] = useState<File | string>(appInfo.iconUrl ?? '');
  const [screenType, setScreenType] = useState(appInfo.screenType || 'wide');

  const { isSending, onSubmit } = useSubmission(async () => {
    const body = new FormData();
    body.append('title', title);
    body.append('iconUrl', typeof icon === 'string' ? icon : '');
    body.append('screenType', screenType);
    body.append('icon', typeof icon === 'string' ? 'null' : icon);
    const address = `/miniapp_information/${account_id}/platform/${mini_app_id}.json`;
    try {
      await checkedRequest(address, { method: 'POST', body });
    } finally {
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
