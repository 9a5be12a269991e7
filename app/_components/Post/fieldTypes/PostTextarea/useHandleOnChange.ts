import type { FileItem } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { useCallback } from 'react';

interface Options {
  /** Changes the attachments, which the text shares with other fields. The callback receives the latest list. */
  stateUpdateDispatch: (change: (attachments: readonly FileItem[]) => readonly FileItem[]) => void;
  onChange: (html: string) => void;
}

/** Saves a changed text, and adds its images to the attachments. */
export function useHandleOnChange({ stateUpdateDispatch, onChange }: Options) {
  const handleOnChange = useCallback(
    (html: string, images: readonly FileItem[] = [], removedIds: readonly FileItem['id'][] = []) => {
      stateUpdateDispatch((attachments) => {
        const isThere = ({ id }: FileItem) => attachments.some((item) => item.id === id);
        return [
          ...attachments.filter(({ id }) => !removedIds.includes(id)),
          ...images.filter((image) => !isThere(image)),
        ];
      });
      onChange(html);
    },
    [stateUpdateDispatch, onChange],
  );
  return { handleOnChange };
}
