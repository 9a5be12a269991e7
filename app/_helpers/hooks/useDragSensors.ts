import { KeyboardSensor, MouseSensor, TouchSensor, useSensor, useSensors } from '@dnd-kit/core';
import { sortableKeyboardCoordinates } from '@dnd-kit/sortable';

/** Drag and drop with the mouse, a finger, or the space bar and the arrow keys. */
export function useDragSensors() {
  return useSensors(
    // Thresholds that keep a click a click, and let a short touch scroll.
    useSensor(MouseSensor, { activationConstraint: { distance: 4 } }),
    useSensor(TouchSensor, { activationConstraint: { delay: 200, tolerance: 5 }, onActivation: leaveField }),
    useSensor(KeyboardSensor, { coordinateGetter: sortableKeyboardCoordinates }),
  );
}

/** Blurs the focused field: the browser would scroll back to it during the drag. */
function leaveField() {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
}
