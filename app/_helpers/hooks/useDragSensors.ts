import { KeyboardSensor, PointerSensor, useSensor, useSensors } from '@dnd-kit/core';
import { sortableKeyboardCoordinates } from '@dnd-kit/sortable';
import { isNative } from 'app/native/isNative';

/** How a member drags things into another order: with a pointer, or with the space bar and the arrow keys. */
export function useDragSensors() {
  // On a phone a short touch scrolls; elsewhere a click must stay a click.
  const activationConstraint = isNative() ? { delay: 200, tolerance: 5 } : { distance: 4 };
  return useSensors(
    useSensor(PointerSensor, { activationConstraint }),
    useSensor(KeyboardSensor, { coordinateGetter: sortableKeyboardCoordinates }),
  );
}
