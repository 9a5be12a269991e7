/*
 * Opens the download dialog for a report from an icon button. The parent supplies getReport, which
 * takes the email address; this component only passes it on to the dialog's hook.
 */
import { faDownload } from '@fortawesome/free-solid-svg-icons/faDownload';
import { Button } from 'app/_components/FormElements';
import { useOpenDownloadReport } from 'app/_components/Modals/hooks/useOpenDownloadReport';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';

export function ReportButton({ getReport }: { getReport: (email: string) => Promise<unknown> }) {
  const { openDownloadReport } = useOpenDownloadReport({ getReport });
  const title = useTranslate({ id: 'email_csv' });
  return <Button tertiary width="auto" rightIcon={faDownload} title={title} onClick={openDownloadReport} />;
}
