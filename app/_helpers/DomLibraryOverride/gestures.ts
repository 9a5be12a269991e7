/*
 * Turns raw pointer events into gestures. Pointer down records where and when the first finger
 * landed, moves are measured against that start, and lifting the last finger decides between the
 * end of a pan, a tap and a swipe. Each element has its own state, which is reset once no finger
 * is left.
 */
import $ from 'jquery';

const TAP = { distance: 6, time: 450 };
const PRESS_TIME = 251;
const PAN_DISTANCE = 10;
/** Pixels per millisecond. */
const SWIPE_VELOCITY = 0.5;
const SWIPE_DISTANCE = 10;

/**
 * A second set of listeners would trigger each gesture twice. The set is weak, so removed elements
 * can still be freed.
 */
const known = new WeakSet<Element>();

/**
 * Triggers gestures on the element as events of the global `$`: "tap", "press", "pinch", "panstart", "pan", "panend",
 * "pancancel", and on touch screens "swipeleft" and "swiperight". All events of a pan go to the element where it
 * started.
 */
export function recogniseGestures(element: HTMLElement) {
  if (known.has(element)) return;
  known.add(element);
  // The browser keeps vertical scrolling for itself and sends "pointercancel" when it takes over;
  // horizontal moves stay with the listeners below.
  element.style.touchAction = 'pan-y';

  const pointers = new Map<number, PointerEvent>();
  let start: { target: EventTarget; x: number; y: number; time: number; span: number } | undefined;
  let isPanning = false;
  let pressTimer: number | undefined;

  const emit = (type: string, event: PointerEvent, target = event.target) => {
    if (!start || !(target instanceof Element)) return;
    const deltaX = event.clientX - start.x;
    const deltaY = event.clientY - start.y;
    const scale = start.span ? spanOf(pointers) / start.span : 1;
    $(target).trigger(type, { type, target, deltaX, deltaY, scale, srcEvent: event });
  };
  const end = (event: PointerEvent, panEvent: string) => {
    window.clearTimeout(pressTimer);
    pointers.delete(event.pointerId);
    if (!start || pointers.size > 0) return;
    const time = event.timeStamp - start.time;
    const deltaX = event.clientX - start.x;
    const distance = Math.hypot(deltaX, event.clientY - start.y);
    // The speed is the average since the first touch: 60 pixels in 100 ms (0.6) is a swipe, in 150
    // ms (0.4) it isn't.
    const isSwipe = Math.abs(deltaX) >= SWIPE_DISTANCE && Math.abs(deltaX) / time > SWIPE_VELOCITY;
    if (isPanning) emit(panEvent, event, start.target);
    else if (panEvent === 'panend' && distance <= TAP.distance && time <= TAP.time) emit('tap', event);
    if (panEvent === 'panend' && isSwipe && 'ontouchstart' in window)
      emit(deltaX < 0 ? 'swipeleft' : 'swiperight', event);
    // Cleared only after the events above, because `emit` does nothing without a start.
    start = undefined;
    isPanning = false;
  };

  element.addEventListener('pointerdown', (event) => {
    pointers.set(event.pointerId, event);
    window.clearTimeout(pressTimer);
    if (!event.target) return;
    start ??= { target: event.target, x: event.clientX, y: event.clientY, time: event.timeStamp, span: 0 };
    // Measured again for each new finger, so a pinch begins at scale 1. Fingers that move from 100
    // to 150 pixels apart give 1.5.
    start.span = spanOf(pointers);
    // Fires while the finger is still down. A still touch of 300 ms therefore gives "press" and,
    // when lifted, also "tap".
    pressTimer = window.setTimeout(() => !isPanning && emit('press', event), PRESS_TIME);
  });
  element.addEventListener('pointermove', (event) => {
    if (!start || !pointers.has(event.pointerId)) return;
    pointers.set(event.pointerId, event);
    if (pointers.size === 2) emit('pinch', event);
    // Small jitters neither start a pan nor stop the press timer. Once a pan runs, moves near the
    // start count too.
    if (!isPanning && Math.hypot(event.clientX - start.x, event.clientY - start.y) < PAN_DISTANCE) return;
    window.clearTimeout(pressTimer);
    if (!isPanning) emit('panstart', event, start.target);
    isPanning = true;
    emit('pan', event, start.target);
  });
  element.addEventListener('pointerup', (event) => end(event, 'panend'));
  element.addEventListener('pointercancel', (event) => end(event, 'pancancel'));
}

/** The distance between two fingers. */
function spanOf(pointers: Map<number, PointerEvent>) {
  const [one, other] = [...pointers.values()];
  return one && other ? Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY) : 0;
}
