import { useSnackbar } from 'notistack';
import { ModalType } from '../ModalType';
import { useModal } from '../useModal';

/** Has a post's report mailed to an address that the member confirms; `sendReport` answers whether the server will. */
export function useOpenSendReport(sendReport: (email: string) => Promise<boolean | null | undefined>) {
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const onSubmit = async ({ email }: { email: string }) => {
    if (!(await sendReport(email))) throw new Error('The report could not be sent.');
    enqueueSnackbar(`${email} will receive email shortly`);
  };
  return { openSendReport: () => openModal(ModalType.sendReport, {}, { onSubmit }) };
}
