import { Button } from 'app/_components/FormElements';
import { SavingToast } from 'app/_components/ToastNotifications';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useNotifyBrowser } from 'app/_helpers/hooks/useNotifyBrowser';
import { useSnackbar } from 'notistack';
import { useState } from 'react';
import { Specimen } from '../Specimen';

export default function Toasts() {
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const { notifyBrowser } = useNotifyBrowser();
  const [isSaving, setSaving] = useState(false);
  const save = () => {
    setSaving(true);
    window.setTimeout(() => setSaving(false), 2000);
  };
  const notify = () =>
    notifyBrowser({ title: 'Ines Moreau', body: '<b>The ferry</b> leaves at nine', route: '/posts/1' });
  return (
    <Specimen name="Toasts">
      <Button text="Message" width="auto" onClick={() => enqueueSnackbar('Copied to the clipboard')} />
      <Button text="Failure" width="auto" onClick={() => enqueueError(new Error('The server says no.'))} />
      <Button text="Notice" width="auto" onClick={notify} />
      <Button text="Saving" width="auto" onClick={save} />
      {isSaving && <SavingToast />}
    </Specimen>
  );
}
