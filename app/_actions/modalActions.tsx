import type { PhraseId } from '__generated__/phrases';
import { phrase } from 'app/_helpers/phrase';
import type { LegacyModalProps, LegacyModalType } from 'app/_reducers/modalReducer';
import type { Thunk } from 'app/_reducers/reducers';
import type { ReactNode } from 'react';

/** Opens a dialog of the legacy screens and replaces the one that is open. */
export const openModal =
  (modalType: LegacyModalType, modalProps?: LegacyModalProps): Thunk =>
  (dispatch) => {
    dispatch({ type: 'OPEN_MODAL', modalType, modalProps });
  };

/** Asks the member to confirm an action. */
export const confirmFirst = (title: string, body: ReactNode, buttonFunc: () => void): Thunk =>
  openModal('CONFIRM', { title, body, buttonText: phrase('confirm'), buttonFunc });

/** Asks before a save overwrites what somebody else has changed in the meantime. */
export const confirmOverwrite = (explanation: PhraseId, replaced: string[], buttonFunc: () => void): Thunk =>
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

/** Opens a dialog with custom content. With `tallBody`, it is as high as a page. */
export const openGenericModal = (overrides: LegacyModalProps = {}, tallBody = false): Thunk =>
  openModal('GENERIC', {
    buttonText: phrase('cancel_send'),
    style: { position: 'relative', height: tallBody ? 'calc(100vh - 200px)' : '100%' },
    ...overrides,
  });
