import { createContext, useContext } from 'react';
import type { MediaFile } from './shell';

interface NativeOperations {
  updateNativeStatusBar: (look: { color: string }) => void;
  adjustStatusBarOverlay: () => void;
  capturePhoto: () => Promise<MediaFile[]>;
  captureVideo: () => Promise<MediaFile[]>;
}

/** Outside the provider nothing happens to the phone. */
export const NativeContext = createContext<NativeOperations>({
  updateNativeStatusBar: () => undefined,
  adjustStatusBarOverlay: () => undefined,
  capturePhoto: async () => [],
  captureVideo: async () => [],
});

export const useNativeContext = () => useContext(NativeContext);
