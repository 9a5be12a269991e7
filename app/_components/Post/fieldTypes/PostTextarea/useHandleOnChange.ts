import { useCallback } from 'react';
import type { FileItem } from '../FileAttachments/FileItem';

interface Options {
  /** Changes the attachments that the text shares with others, starting from what they are at that moment. */
  stateUpdateDispatch: (change: (attachments: readonly FileItem[]) => readonly FileItem[]) => void;
  onChange: (html: string) => void;
}

/** Takes a changed text, and its images into the attachments around it. */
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
