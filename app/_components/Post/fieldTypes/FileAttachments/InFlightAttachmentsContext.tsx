import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { useAskBeforeUnload } from 'app/_helpers/hooks/useAskBeforeUnload';
import { createContext, type ReactNode, useCallback, useContext, useMemo, useRef, useState } from 'react';
import type { FileItem } from './FileItem';

interface InFlightAttachments {
  /** Files that are still uploading, in the order in which they were selected. */
  pendingFileItems: readonly FileItem[];
  /** While true, nothing can be published. */
  hasPendingFileUploads: boolean;
  addPendingFileItems: (items: readonly FileItem[]) => void;
  removePendingFileItem: (id: FileItem['id']) => void;
  /**
   * Registers a file editor. Its files count as pending only while it is mounted. An editor that mounts again, for
   * example after another folder was selected, uploads them again. Returns a function that unregisters it.
   */
  addEditor: (fieldName?: string) => () => void;
  /** Texts with images that are still uploading, by field, for a text editor that mounts again. */
  unfinishedTexts: Map<string, string>;
}

const InFlightAttachmentsContext = createContext<InFlightAttachments | null>(null);

/** The uploads of the surrounding post or comment. Null where nothing can be uploaded. */
export const useInFlightAttachments = () => useContext(InFlightAttachmentsContext);

interface ProviderProps {
  /** The mode of the post or comment. */
  mode: PostContextMode;
  children: ReactNode;
}

export function InFlightAttachmentsContextProvider({ mode, children }: ProviderProps) {
  const [pendingFileItems, setPendingFileItems] = useState<readonly FileItem[]>([]);
  const [editors, setEditors] = useState<readonly (string | undefined)[]>([]);
  const { current: unfinishedTexts } = useRef(new Map<string, string>());

  const [previousMode, setPreviousMode] = useState(mode);
  if (mode !== previousMode) {
    setPreviousMode(mode);
    if (previousMode === PostContextMode.view && mode === PostContextMode.edit) setPendingFileItems([]);
  }

  const addPendingFileItems = useCallback((items: readonly FileItem[]) => {
    setPendingFileItems((previous) => [...previous, ...items.map((item) => ({ ...item, processing: true }))]);
  }, []);
  const removePendingFileItem = useCallback((id: FileItem['id']) => {
    setPendingFileItems((previous) => previous.filter((item) => item.id !== id));
  }, []);
  const addEditor = useCallback((fieldName?: string) => {
    setEditors((previous) => [...previous, fieldName]);
    return () => setEditors((previous) => previous.toSpliced(previous.indexOf(fieldName), 1));
  }, []);

  const hasPendingFileUploads = pendingFileItems.some(
    ({ inline, fieldName }) => inline || editors.includes(fieldName),
  );
  // Files that haven't been uploaded would be lost.
  useAskBeforeUnload(hasPendingFileUploads);

  const value = useMemo(
    () => ({
      pendingFileItems,
      hasPendingFileUploads,
      addPendingFileItems,
      removePendingFileItem,
      addEditor,
      unfinishedTexts,
    }),
    [
      pendingFileItems,
      hasPendingFileUploads,
      addPendingFileItems,
      removePendingFileItem,
      addEditor,
      unfinishedTexts,
    ],
  );
  return <InFlightAttachmentsContext value={value}>{children}</InFlightAttachmentsContext>;
}
