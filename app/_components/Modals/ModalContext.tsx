/*
 * Keeps the stack of open dialogs and provides it through two contexts, one with the actions and
 * one with the state. Opening appends an entry, and each entry is rendered as an ActiveModal that
 * closes itself by its id. The actions keep their identity, so a component that only opens dialogs
 * isn't rendered again when the stack changes.
 */
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { preloadable } from 'app/_helpers/preloadable';
import { appRouter } from 'app/_helpers/router/appRouter';
import { removeBlockersOfDialog } from 'app/_helpers/router/leaveBlockers';
import { absorbSecondClick } from 'app/theme/absorbSecondClick';
import styled from 'app/theme/styled';
import { type MouseEvent, type ReactNode, Suspense, useCallback, useMemo, useState } from 'react';
import type { ModalEntry } from './ActiveModal';
import { ModalType } from './ModalType';
import { type FrameProps, type ModalActions, ModalActionsContext, ModalStateContext } from './useModal';

const ActiveModal = preloadable(() => import('./ActiveModal'));

/** Loads the code of the dialogs before the first one opens, since no page starts with one. */
export const preloadDialogs = ActiveModal.fetchCode;

/**
 * Ids are counted up before use, so the first is 1 and none is used twice. 0 belongs to the legacy
 * dialog, whose leave blockers would otherwise be mixed up with those of a dialog here.
 */
let lastId = 0;

/** Renders the open dialogs above its children, and lets both open more. */
export function ModalProvider({ children }: { children: ReactNode }) {
  const [stack, setStack] = useState<readonly ModalEntry[]>([]);
  const [modalHasRoute, setModalHasRoute] = useState('');

  // Filtering by id leaves the dialogs above and below open, and a second call for the same dialog
  // removes nothing.
  const close = useCallback((id: number) => {
    removeBlockersOfDialog(id);
    setStack((entries) => entries.filter((entry) => entry.id !== id));
  }, []);

  const actions = useMemo<ModalActions>(
    () => ({
      openModal: (modalType, ...properties) => {
        const [modalProps = {}, modalBodyProps = {}] = properties as [FrameProps?, object?];
        lastId += 1;
        const id = lastId;
        const isFramedPage = modalType === ModalType.iframe;
        // Holds the path of the page on which an iframe dialog was opened. Opening any other type
        // resets it to an empty string.
        setModalHasRoute(isFramedPage ? (appRouter.current?.state.location.pathname ?? '') : '');
        setStack((entries) => [...entries, { id, modalType, modalProps, modalBodyProps }]);
        return () => close(id);
      },
      // Removes the topmost dialog, whichever it is, and does nothing on an empty stack. To close
      // a particular dialog, use the function that openModal returns.
      closeModal: () => setStack((entries) => entries.slice(0, -1)),
      closeAllModals: () => setStack([]),
    }),
    [close],
  );

  const isOpen = stack.length > 0;
  const state = useMemo(() => ({ isOpen, modalHasRoute }), [isOpen, modalHasRoute]);
  return (
    <ModalActionsContext value={actions}>
      <ModalStateContext value={state}>
        {isOpen && (
          <ErrorBoundary>
            <Suspense fallback={<StyledWait onMouseDown={keepFocus} />}>
              {stack.map((entry, depth) => (
                <ActiveModal key={entry.id} entry={entry} depth={depth} onClose={close} />
              ))}
            </Suspense>
          </ErrorBoundary>
        )}
        {children}
      </ModalStateContext>
    </ModalActionsContext>
  );
}

/** The dialog later returns the focus to the clicked element. */
const keepFocus = (event: MouseEvent) => event.preventDefault();

/** Covers the page while the code of the first dialog loads. */
const StyledWait = styled.div`
  z-index: 1300;
  ${absorbSecondClick}
`;
