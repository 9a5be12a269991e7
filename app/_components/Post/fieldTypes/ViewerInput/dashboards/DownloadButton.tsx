/*
 * Connects an icon to the dialog that asks for an email address, and passes that address to the
 * mutation that sends the report.
 */
import { faDownload } from '@fortawesome/free-solid-svg-icons/faDownload';
import { Icon } from 'app/_components/Icon';
import { useOpenSendReport } from 'app/_components/Modals/hooks';
import { useSendViewerInputReport } from 'app/graphql/hooks/posts/mutations/useSendViewerInputReport';

/** Emails all responses as a table. */
export function DownloadButton({ postId }: { postId: number }) {
  const { sendViewerInputReport } = useSendViewerInputReport({ postId });
  // The dialog gets the mutation's own result, or undefined if the response has no data.
  const { openSendReport } = useOpenSendReport(
    async (email) => (await sendViewerInputReport(email)).data?.sendViewerInputReport,
  );
  return <Icon icon={faDownload} label="Email CSV" onClick={openSendReport} />;
}
