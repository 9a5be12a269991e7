import { type Context, now } from '../../context';
import { type Events, topic } from '../../events';
import { memberById } from './records';

interface PresenceEvent {
  id: number;
  type: 'checkIn' | 'checkOut';
  timestamp: number;
}

const presenceChanged = topic<PresenceEvent>('presence changed');

/** After this long without activity, the member counts as offline. */
const IDLE = 5 * 60_000;

/** Reloading the page or changing networks must not show the member as offline. */
const GRACE = 3000;

interface Connection {
  memberId: number;
  /** The administrator who acts as the member, if any. */
  administratorId?: number | null;
  /** Whether the session that opened the connection is still valid. */
  isSignedIn: () => boolean;
  close: () => void;
}

/** Tracks who is online: members who have the app open and were active lately. */
export class Presence {
  private readonly connections = new Set<Connection>();
  private readonly departures = new Map<number, NodeJS.Timeout>();

  constructor(private readonly events: Events) {}

  get onlineIds() {
    return [...this.departures.keys()];
  }

  /** Registers a connection of the member. Returns the function to call when it closes. */
  connect(connection: Connection) {
    this.connections.add(connection);
    this.checkIn(connection.memberId);
    return () => {
      this.connections.delete(connection);
      const isElsewhere = this.connectionsOf(connection.memberId).length > 0;
      if (!isElsewhere && this.departures.has(connection.memberId))
        this.departSoon(connection.memberId, GRACE);
    };
  }

  checkIn(memberId: number) {
    this.departSoon(memberId, IDLE);
    this.events.publish(presenceChanged, { id: memberId, type: 'checkIn', timestamp: now() });
  }

  /**
   * Closes the connections of the member, and those in which they act as somebody else, if their sessions have ended.
   * They then deliver nothing more, and their apps notice it.
   */
  disconnectEnded(memberId: number) {
    for (const { isSignedIn, close, ...people } of this.connections)
      if ([people.memberId, people.administratorId].includes(memberId) && !isSignedIn()) close();
  }

  close() {
    for (const departure of this.departures.values()) clearTimeout(departure);
  }

  private connectionsOf(memberId: number) {
    return [...this.connections].filter((connection) => connection.memberId === memberId);
  }

  private departSoon(memberId: number, delay: number) {
    clearTimeout(this.departures.get(memberId));
    const depart = () => {
      this.departures.delete(memberId);
      this.events.publish(presenceChanged, { id: memberId, type: 'checkOut', timestamp: now() });
    };
    this.departures.set(memberId, setTimeout(depart, delay));
  }
}

export const presenceQueries = {
  getOnlineUsers: (_: unknown, context: Context) =>
    context.presence.onlineIds.map((id) => memberById(context, id)),
};

export const presenceMutations = {
  notifyUserIsOnline: (_: unknown, { presence, viewer }: Context) => {
    presence.checkIn(viewer.id);
    return true;
  },
};

export const presenceSubscriptions = {
  userOnlineNotification: ({ userId }: { userId: number }, { events }: Context) =>
    events.listen(presenceChanged, (event) => (event.id === userId ? event : undefined)),
};
