import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { measureImage } from 'app/_helpers/measureImage';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import type { EditableText } from './engine/createText';

/** Types that every browser shows. They are inserted at once, since the member may type or send before one is decoded. */
const SHOWN = /^image\/(avif|bmp|gif|jpeg|png|svg\+xml|webp)$/;

/** Inserts images, which are then uploaded. A toast names the reason if a file can't be inserted. */
export function useInsertFiles(isImageEnabled: boolean) {
  const { enqueueError } = useErrorSnackbar();
  const refusal = useTranslate({ id: isImageEnabled ? 'text_takes_images_only' : 'text_takes_no_files' });
  return async (files: readonly File[], text: Pick<EditableText, 'element' | 'insertImages'>) => {
    const images = files.filter(({ type }) => isImageEnabled && type.startsWith('image/'));
    if (images.length < files.length) enqueueError(refusal);
    const sources: string[] = [];
    for (const image of images) {
      try {
        if (!SHOWN.test(image.type)) await measureImage(image);
        sources.push(URL.createObjectURL(image));
      } catch (error) {
        enqueueError((error as Error).message);
      }
    }
    if (sources.length > 0 && text.element.isConnected) text.insertImages(sources);
  };
}
