import type { PhraseId } from '__generated__/phrases';
import { phrase } from 'app/_helpers/phrase';
import type { LegacyModalProps, LegacyModalType } from 'app/_reducers/modalReducer';
import type { Thunk } from 'app/_reducers/reducers';
import type { ReactNode } from 'react';

/** Opens one of the older screens' dialogs, in place of one that is open. */
export const openModal =
  (modalType: LegacyModalType, modalProps?: LegacyModalProps): Thunk =>
  (dispatch) => {
    dispatch({ type: 'OPEN_MODAL', modalType, modalProps });
  };

/** Asks before something is done. */
export const askFirst = (title: string, body: ReactNode, buttonFunc: () => void): Thunk =>
  openModal('CONFIRM', { title, body, buttonText: phrase('confirm'), buttonFunc });

/** Asks before a save takes back what somebody else has done meanwhile. */
export const askToReplace = (explanation: PhraseId, replaced: string[], buttonFunc: () => void): Thunk =>
  openModal('CONFIRM', {
    title: phrase('save'),
    body: (
      <>
        {phrase(explanation)}
        <ul>
          {replaced.map((name) => (
            <li key={name}>{name}</li>
          ))}
        </ul>
      </>
    ),
    buttonText: phrase('save_mine'),
    buttonFunc,
  });

export const hideModal = (): Thunk => (dispatch) => {
  dispatch({ type: 'CLOSE_MODAL' });
};

/** A dialog with any body; a tall one holds a whole page. */
export const openGenericModal = (overrides: LegacyModalProps = {}, tallBody = false): Thunk =>
  openModal('GENERIC', {
    buttonText: phrase('cancel_send'),
    style: { position: 'relative', height: tallBody ? 'calc(100vh - 200px)' : '100%' },
    ...overrides,
  });
