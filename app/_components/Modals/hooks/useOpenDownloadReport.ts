import type { PhraseId } from '__generated__/phrases';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useModal } from 'app/_components/Modals/useModal';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSnackbar } from 'notistack';

interface DownloadReport {
  /** Requests the report, which the server may need a while for. */
  getReport: (email: string) => Promise<unknown>;
  titleId?: PhraseId;
}

/** Opens a dialog that emails a dashboard's report. It closes at once, and only an error is shown later. */
export function useOpenDownloadReport({ getReport, titleId = 'email_csv' }: DownloadReport) {
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const toastFailure = useFailureToast();
  const title = useTranslate({ id: titleId });
  const isBegun = useTranslate({ id: 'generating_report_msg' });
  const openDownloadReport = () => {
    const onClick = (email: string) => {
      toastFailure(getReport(email)).catch(() => undefined);
      close();
      enqueueSnackbar(isBegun);
    };
    const close = openModal(ModalType.downloadReport, { title }, { onClick });
  };
  return { openDownloadReport };
}
