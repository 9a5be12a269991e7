import { topic } from '../../events';

interface RoomChange {
  roomId: number;
  /** The members whose menu gains, loses or renames the room. */
  memberIds: number[];
}

/** A room's members or name have changed, or it was created or deleted. */
export const roomChanged = topic<RoomChange>('room changed');
