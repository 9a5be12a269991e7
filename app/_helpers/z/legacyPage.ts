import { stripTags } from 'app/_helpers/stripTags';
import type { ModalsAction } from 'app/_reducers/modalReducer';

const nothing = () => undefined;

/** Dialogs and panes of the legacy screens. They no longer exist, so the browser's own dialogs ask for confirmation. */
export const legacyPage = {
  confirmMsg: (
    title: string,
    message: string,
    _yes: string,
    onYes?: (value?: string) => void,
    _no?: string,
    onClose?: () => void,
    value?: string,
  ) => {
    const question = stripTags([title, message].filter(Boolean).join('\n\n'));
    const result = value === undefined ? window.confirm(question) && '' : window.prompt(question, value);
    if (typeof result === 'string') onYes?.(result);
    else onClose?.();
  },
  globalHideModal: (store: { dispatch: (action: ModalsAction) => unknown }) =>
    store.dispatch({ type: 'CLOSE_MODAL' }),
  modalMsg: nothing,
  newModalMsg: nothing,
  fixRightPaneWidth: nothing,
  correctPluginFrameWidth: nothing,
  unmountComponent: nothing,
};
