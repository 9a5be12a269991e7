/*
 * Fetches the report data of a member on a click and passes it to constructProfileXLS. A failure
 * in any of the steps ends in the error snackbar.
 */
import { faDownload } from '@fortawesome/free-solid-svg-icons/faDownload';
import { Button } from 'app/_components/FormElements';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { reasonOf } from 'app/_helpers/retry';
import { useProfileReport } from 'app/graphql/hooks/rooms/query/useProfileReport';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';

/** Downloads the member's rooms, events and courses as a spreadsheet. */
export function DownloadReportButton({ userId }: { userId: number }) {
  const { getProfileReport, loading } = useProfileReport();
  const { enqueueError } = useErrorSnackbar();
  const download = async () => {
    try {
      // The spreadsheet code is loaded on demand, so the page doesn't carry it before a click.
      // Import and request run in parallel, and if either fails nothing is constructed.
      const [{ constructProfileXLS }, answer] = await Promise.all([
        import('app/_components/Profile/constructProfileXLS'),
        getProfileReport({ userId }),
      ]);
      // An answer without a report is passed on as an empty object.
      constructProfileXLS(answer.getProfileReport ?? {});
    } catch (error) {
      enqueueError(await reasonOf(error));
    }
  };
  return (
    <Button
      tertiary
      withBorder
      padded
      text={<Translate id="download_profile_report" />}
      rightIcon={faDownload}
      loading={loading}
      disabled={loading}
      onClick={() => void download()}
    />
  );
}
