/*
 * Renders an icon button that opens the report dialog. The dialog hook receives a callback that
 * combines the email address it is given with this post's id and requests the report.
 */
import { faDownload } from '@fortawesome/free-solid-svg-icons/faDownload';
import { WidgetButton } from 'app/_components/Buttons/WidgetBox';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useOpenDownloadReport } from 'app/_components/Modals/hooks';
import { useMultiAppWhoViewed } from 'app/graphql/hooks/posts/query/useMultiAppWhoViewed';
import { serverPhrase, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useTheme } from 'app/theme/useTheme';

export default function WhoViewedDownloaderContent({
  postId,
  modalLabel,
}: {
  postId: number;
  modalLabel?: string;
}) {
  const { getMultiAppWhoViewed } = useMultiAppWhoViewed();
  // With `||`, an empty label falls back to 'email_csv' just like a missing one. The button and
  // the dialog share this phrase id as their title.
  const titleId = serverPhrase(modalLabel || 'email_csv');
  const title = useTranslate({ id: titleId });
  const { openDownloadReport } = useOpenDownloadReport({
    getReport: (email) => getMultiAppWhoViewed({ postId, email }),
    titleId,
  });
  return (
    <WidgetButton type="button" aria-label={title} title={title} onClick={openDownloadReport}>
      <Glyph icon={faDownload} color={useTheme().color.accentText} />
    </WidgetButton>
  );
}
