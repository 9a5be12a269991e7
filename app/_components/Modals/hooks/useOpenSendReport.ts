import { ModalType } from 'app/_components/Modals/ModalType';
import { useModal } from 'app/_components/Modals/useModal';
import { useSnackbar } from 'notistack';

/** Opens a dialog that emails a post's report. `sendReport` resolves to whether the server will send it. */
export function useOpenSendReport(sendReport: (email: string) => Promise<boolean | null | undefined>) {
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const onSubmit = async ({ email }: { email: string }) => {
    if (!(await sendReport(email))) throw new Error('The report could not be sent.');
    enqueueSnackbar(`${email} will receive email shortly`);
  };
  return { openSendReport: () => openModal(ModalType.sendReport, {}, { onSubmit }) };
}
