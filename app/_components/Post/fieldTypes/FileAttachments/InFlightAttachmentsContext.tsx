import { useAskBeforeUnload } from 'app/_helpers/hooks/useAskBeforeUnload';
import { createContext, type ReactNode, useCallback, useContext, useMemo, useRef, useState } from 'react';
import { PostContextMode } from '../../PostContext/types';
import type { FileItem } from './FileItem';

interface InFlightAttachments {
  /** Chosen and not on the server yet, in the order in which they were chosen. */
  pendingFileItems: readonly FileItem[];
  /** Nothing may be published meanwhile. */
  hasPendingFileUploads: boolean;
  addPendingFileItems: (items: readonly FileItem[]) => void;
  removePendingFileItem: (id: FileItem['id']) => void;
  /**
   * Files count as pending while the editor that they were chosen in is there. One that is drawn anew, as when another
   * folder is chosen, uploads them again. The answer takes the editor away.
   */
  addEditor: (fieldName?: string) => () => void;
  /** Texts with pictures that are not uploaded yet, by field, for a text editor that is drawn anew. */
  unfinishedTexts: Map<string, string>;
}

const InFlightAttachmentsContext = createContext<InFlightAttachments | null>(null);

/** The uploads of the surrounding post or comment; null where nothing can be uploaded. */
export const useInFlightAttachments = () => useContext(InFlightAttachmentsContext);

interface ProviderProps {
  /** Of the post or comment. */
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
    setPendingFileItems((held) => [...held, ...items.map((item) => ({ ...item, processing: true }))]);
  }, []);
  const removePendingFileItem = useCallback((id: FileItem['id']) => {
    setPendingFileItems((held) => held.filter((item) => item.id !== id));
  }, []);
  const addEditor = useCallback((fieldName?: string) => {
    setEditors((held) => [...held, fieldName]);
    return () => setEditors((held) => held.toSpliced(held.indexOf(fieldName), 1));
  }, []);

  const hasPendingFileUploads = pendingFileItems.some(
    ({ inline, fieldName }) => inline || editors.includes(fieldName),
  );
  // Files that the page still holds would be gone with it.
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
