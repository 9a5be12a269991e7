import { KeyboardSensor, MouseSensor, TouchSensor, useSensor, useSensors } from '@dnd-kit/core';
import { sortableKeyboardCoordinates } from '@dnd-kit/sortable';

/** How a member drags things into another order: with the mouse, a finger, or the space bar and the arrow keys. */
export function useDragSensors() {
  return useSensors(
    // A click must stay a click, and a short touch scrolls.
    useSensor(MouseSensor, { activationConstraint: { distance: 4 } }),
    useSensor(TouchSensor, { activationConstraint: { delay: 200, tolerance: 5 }, onActivation: leaveField }),
    useSensor(KeyboardSensor, { coordinateGetter: sortableKeyboardCoordinates }),
  );
}

/** The browser would scroll back to the field with the focus, away from what is dragged. */
function leaveField() {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
}
