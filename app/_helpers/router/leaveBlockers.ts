import { createListeners } from 'app/_helpers/createListeners';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import {
  createContext,
  type RefObject,
  useContext,
  useId,
  useLayoutEffect,
  useSyncExternalStore,
} from 'react';
import { appRouter } from './appRouter';

/** Closes something that is open over the page, possibly after a question. `proceed` runs once it is closed. */
export type Close = (proceed?: () => void) => void;

/**
 * Something that prevents leaving the page: a question to ask, or something open that Back closes instead. `onLeave`
 * is called when the member leaves anyway.
 */
export type LeaveBlocker =
  | { message: string; isNeeded?: (nextPath?: string) => boolean; onLeave?: () => void; close?: undefined }
  | { message?: undefined; isNeeded?: undefined; onLeave?: undefined; close: Close };

/** Location state for navigation without a question, because the session ends in any case. */
export const WITHOUT_PROMPT = 'unasked';

/** The dialog that contains the component. Closing it also discards the component's content. */
export const DialogContext = createContext<number | undefined>(undefined);

const blockers = new Map<string, { latest: RefObject<LeaveBlocker>; dialog?: number }>();
const { subscribe, notify } = createListeners();

function useLeaveBlocker(hold: LeaveBlocker, isActive: boolean) {
  const id = useId();
  const latest = useLatest(hold);
  const dialog = useContext(DialogContext);
  // Removed before the next event, so that an unmounted component no longer prevents anything.
  useLayoutEffect(() => {
    if (!isActive) return;
    if (latest.current.close) doubleFirstPage();
    blockers.set(id, { latest, dialog });
    notify();
    return () => {
      blockers.delete(id);
      notify();
    };
  }, [id, isActive, latest, dialog]);
}

/** Asks for confirmation whenever the member tries to leave the page. */
export const usePrompt = (message: string, isActive = true, onLeave?: () => void) =>
  useLeaveBlocker({ message, onLeave }, isActive);

/**
 * Like `usePrompt`, but calls `isNeeded` only when the member leaves. There is no `nextPath` if a dialog closes or the
 * phone's back button was pressed.
 */
export const useLatePrompt = (message: string, isNeeded: (nextPath?: string) => boolean) =>
  useLeaveBlocker({ message, isNeeded }, true);

/** Makes Back close the component before it leaves the page, as on phones. */
export function useCloseOnBack(close: () => void, isOpen: boolean) {
  const closeThenProceed: Close = (proceed) => {
    close();
    proceed?.();
  };
  useLeaveBlocker({ close: closeThenProceed }, isOpen);
}

/** The same for a component that may ask before it closes. */
export const useLeaveOnBack = (close: Close, isOpen: boolean) => useLeaveBlocker({ close }, isOpen);

export const useHasBlocker = () => useSyncExternalStore(subscribe, () => blockers.size > 0);

const needsConfirmation = ({ close, isNeeded }: LeaveBlocker, nextPath?: string) =>
  !close && (isNeeded?.(nextPath) ?? true);

/**
 * Returns the blocker of the component that was opened last. Only Back closes components; a link is only stopped by
 * unsaved content.
 */
export function findBlocker(isBack: boolean, nextPath?: string) {
  const all = [...blockers.values()];
  const open = isBack ? all.findLast(({ latest }) => latest.current.close) : undefined;
  const found =
    open ??
    all.findLast(
      ({ latest, dialog }) =>
        !(isBack && dialog !== undefined) && needsConfirmation(latest.current, nextPath),
    );
  return found?.latest.current;
}

interface EntryState {
  idx?: number;
  key?: string;
  isDoubled?: boolean;
}

/** False while the router undoes a Back: until that is done, the browser is at the entry of another page. */
const isOfCurrentPage = ({ key = 'default' }: EntryState) => key === appRouter.current?.state.location.key;

/**
 * On the first page of a visit, Back would leave the app instead of closing a dialog. So that page gets a second
 * history entry, which the router doesn't know.
 */
function doubleFirstPage() {
  const state: EntryState = { ...window.history.state, isDoubled: true };
  if (state.idx !== 0 || !isOfCurrentPage(state)) return;
  window.history.replaceState(state, '');
  window.history.pushState({ ...state, idx: 1 }, '');
}

function moveOnFirstPage(event: PopStateEvent) {
  const state: EntryState = event.state ?? {};
  // The router handles steps from all other pages.
  if (!state.isDoubled || !isOfCurrentPage(state)) return;
  event.stopImmediatePropagation();
  const open = findBlocker(true);
  // Closed only at the second entry, because a question that opens would double the first one again.
  if (state.idx !== 0) open?.close?.();
  else if (open?.close) window.history.forward();
  else window.history.back();
}

/** Must be called before the router is created, so that this listener runs first. */
export const watchFirstPage = () => window.addEventListener('popstate', moveOnFirstPage);

/** Closes everything that is open over the page, from top to bottom. Each question can stop it. */
export function closeOverlays(proceed: () => void) {
  const open = [...blockers.values()].flatMap(({ latest }) => latest.current.close ?? []);
  open.reduce<() => void>((next, close) => () => close(next), proceed)();
}

/** The question to ask before a dialog closes. */
export const findBlockerInDialog = (wanted: number) =>
  [...blockers.values()].findLast(
    ({ latest, dialog }) => dialog === wanted && needsConfirmation(latest.current),
  )?.latest.current;

/** A closing dialog must not ask again, although it unmounts only with the next render. */
export function removeBlockersOfDialog(wanted: number) {
  for (const [id, { dialog }] of blockers) if (dialog === wanted) blockers.delete(id);
}

/** Confirming one question discards all unsaved content, so every component is notified. */
export function notifyLeaving() {
  for (const { latest } of [...blockers.values()]) if (!latest.current.close) latest.current.onLeave?.();
}
