import { topic } from '../../events';

interface RoomChange {
  roomId: number;
  /** Whose menu shows the room from now on, or no longer, or by another name. */
  memberIds: number[];
}

/** Who belongs to a room has changed, or its name, or whether it exists. */
export const roomChanged = topic<RoomChange>('room changed');
