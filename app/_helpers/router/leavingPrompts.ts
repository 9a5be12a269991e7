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

/** Closes what lies over the page, maybe after a question; `goOn` runs once it has closed. */
export type Close = (goOn?: () => void) => void;

/**
 * What stands in the way out of the page: something to ask, or something open that Back closes instead. `onLeave` hears
 * when the member goes all the same.
 */
export type Hold =
  | { message: string; isNeeded?: () => boolean; onLeave?: () => void; close?: undefined }
  | { message?: undefined; isNeeded?: undefined; onLeave?: undefined; close: Close };

/** As the state of the address that is gone to: the session ends whatever the answer would be, so nobody is asked. */
export const UNASKED = 'unasked';

/** The dialog that something stands in; to close it is one more way out. */
export const DialogContext = createContext<number | undefined>(undefined);

const holds = new Map<string, { latest: RefObject<Hold>; dialog?: number }>();
const listeners = new Set<() => void>();

function announce() {
  for (const listener of [...listeners]) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

function useHold(hold: Hold, isActive: boolean) {
  const id = useId();
  const latest = useLatest(hold);
  const dialog = useContext(DialogContext);
  // What has left the screen holds nobody any more, however soon the next way is taken.
  useLayoutEffect(() => {
    if (!isActive) return;
    if (latest.current.close) doubleFirstPage();
    holds.set(id, { latest, dialog });
    announce();
    return () => {
      holds.delete(id);
      announce();
    };
  }, [id, isActive, latest, dialog]);
}

/** Holds every way out of the page until the message is answered. */
export const usePrompt = (message: string, isActive = true, onLeave?: () => void) =>
  useHold({ message, onLeave }, isActive);

/** The same for what is only looked at once somebody wants to leave. */
export const useLatePrompt = (message: string, isNeeded: () => boolean) =>
  useHold({ message, isNeeded }, true);

/** As members know it from their phones: Back closes what lies over the page before it leaves the page. */
export function useCloseOnBack(close: () => void, isOpen: boolean) {
  const closeAndGoOn: Close = (goOn) => {
    close();
    goOn?.();
  };
  useHold({ close: closeAndGoOn }, isOpen);
}

/** The same for what may ask before it closes. */
export const useLeaveOnBack = (close: Close, isOpen: boolean) => useHold({ close }, isOpen);

export const useIsHeld = () => useSyncExternalStore(subscribe, () => holds.size > 0);

const asks = ({ close, isNeeded }: Hold) => !close && (isNeeded?.() ?? true);

/** The latest has the word. Back first closes what is open, which holds no link that leads away. */
export function findHold(isBack: boolean) {
  const all = [...holds.values()];
  const open = isBack ? all.findLast(({ latest }) => latest.current.close) : undefined;
  const found =
    open ?? all.findLast(({ latest, dialog }) => !(isBack && dialog !== undefined) && asks(latest.current));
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
 * Back on the first page of a visit would leave the app with what lies over the page. So the browser gets a second entry
 * for that page, which is none to the router.
 */
function doubleFirstPage() {
  const state: EntryState = { ...window.history.state, isDoubled: true };
  if (state.idx !== 0 || !isOfCurrentPage(state)) return;
  window.history.replaceState(state, '');
  window.history.pushState({ ...state, idx: 1 }, '');
}

function moveOnFirstPage(event: PopStateEvent) {
  const state: EntryState = event.state ?? {};
  // From any other page the way is the router's.
  if (!state.isDoubled || !isOfCurrentPage(state)) return;
  event.stopImmediatePropagation();
  const open = findHold(true);
  // Closed only at the second entry, because a question that opens would double the first one again.
  if (state.idx !== 0) open?.close?.();
  else if (open?.close) window.history.forward();
  else window.history.back();
}

/** Called before the router is made, which therefore hears of each step later. */
export const watchFirstPage = () => window.addEventListener('popstate', moveOnFirstPage);

/** Leaves all that lies over the page, from the top down. Whatever asks can end it. */
export function closeAllOver(goOn: () => void) {
  const open = [...holds.values()].flatMap(({ latest }) => latest.current.close ?? []);
  open.reduce<() => void>((next, close) => () => close(next), goOn)();
}

/** What would be lost with a dialog. */
export const findHoldIn = (wanted: number) =>
  [...holds.values()].findLast(({ latest, dialog }) => dialog === wanted && asks(latest.current))?.latest
    .current;

/** A dialog that closes asks nothing more, though it only leaves the screen with the next drawing. */
export function releaseDialog(wanted: number) {
  for (const [id, { dialog }] of holds) if (dialog === wanted) holds.delete(id);
}

/** One question is asked for all that is lost, so the answer counts for all. */
export function announceLeaving() {
  for (const { latest } of [...holds.values()]) if (!latest.current.close) latest.current.onLeave?.();
}
