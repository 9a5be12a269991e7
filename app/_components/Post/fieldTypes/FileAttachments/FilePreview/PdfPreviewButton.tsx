import { faFileLines } from '@fortawesome/free-solid-svg-icons/faFileLines';
import { Icon } from 'app/_components/Icon';
import { ModalType, useModal } from 'app/_components/Modals';
import { isNative } from 'app/native/isNative';
import { openExternalLink } from 'app/native/openExternalLink';

/** Opens a document in a dialog, or outside the app if the browser can't display it. */
export function PdfPreviewButton({ url }: { url: string }) {
  const { openModal } = useModal();
  const open = () => {
    if (isNative() || !navigator.pdfViewerEnabled) openExternalLink(url);
    else openModal(ModalType.pdfPreview, { noPadding: true }, { url });
  };
  return <Icon icon={faFileLines} label="Preview" onClick={open} />;
}
