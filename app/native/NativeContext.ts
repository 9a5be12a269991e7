import { capturePhoto, captureVideo } from './camera';
import { adjustStatusBarOverlay, updateNativeStatusBar } from './statusBar';

const operations = { updateNativeStatusBar, adjustStatusBarOverlay, capturePhoto, captureVideo };

/** Functions of the phone's shell. They do nothing in a browser. */
export const useNativeContext = () => operations;
