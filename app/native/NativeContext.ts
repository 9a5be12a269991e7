import { capturePhoto, captureVideo } from './camera';
import { adjustStatusBarOverlay, updateNativeStatusBar } from './statusBar';

const operations = { updateNativeStatusBar, adjustStatusBarOverlay, capturePhoto, captureVideo };

/** What screens and dialogs can have the phone do; in a browser nothing happens. */
export const useNativeContext = () => operations;
