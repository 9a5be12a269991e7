/*
 * Renders buttons that trigger the different notifications: a message, an error, a browser notice,
 * an upload toast and a saving toast. The saving toast depends on local state; the others go
 * through functions taken from hooks. useSnackbar needs notistack's provider above this component.
 */
import { Button } from 'app/_components/FormElements';
import { FileUploadToast, SavingToast } from 'app/_components/ToastNotifications';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useNotifyBrowser } from 'app/_helpers/hooks/useNotifyBrowser';
import { uuid } from 'app/_helpers/uuid';
import { Specimen } from 'app/_views/KitView/Specimen';
import { useSnackbar } from 'notistack';
import { useState } from 'react';

export default function Toasts() {
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const { notifyBrowser } = useNotifyBrowser();
  const [isSaving, setSaving] = useState(false);
  // Shows the saving toast for 2000 milliseconds, with no request behind it.
  const save = () => {
    setSaving(true);
    window.setTimeout(() => setSaving(false), 2000);
  };
  const notify = () =>
    notifyBrowser({ title: 'Ines Moreau', body: '<b>The ferry</b> leaves at nine', route: '/posts/1' });
  // Builds a small text file in memory, so no file dialog is needed. The new uuid identifies both
  // the file and its snackbar, so repeated clicks give separate toasts.
  const upload = () => {
    const uniqueFile = { file: new File(['Tides'], 'tide-table-for-the-northern-coast.txt'), uuid: uuid() };
    enqueueSnackbar('', {
      key: uniqueFile.uuid,
      persist: true,
      // Replaces notistack's own snackbar body. With persist set, the toast doesn't close by
      // itself after a time.
      content: () => (
        <div>
          <FileUploadToast roomId={0} uniqueFile={uniqueFile} />
        </div>
      ),
    });
  };
  return (
    <Specimen name="Toasts">
      <Button text="Message" width="auto" onClick={() => enqueueSnackbar('Copied to the clipboard')} />
      <Button text="Failure" width="auto" onClick={() => enqueueError(new Error('The server says no.'))} />
      <Button text="Notice" width="auto" onClick={notify} />
      <Button text="Failing upload" width="auto" onClick={upload} />
      <Button text="Saving" width="auto" onClick={save} />
      {isSaving && <SavingToast />}
    </Specimen>
  );
}
