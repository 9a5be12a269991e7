import { type Context, now } from '../../context';
import { type Events, topic } from '../../events';
import { memberById } from './records';

interface PresenceEvent {
  id: number;
  type: 'checkIn' | 'checkOut';
  timestamp: number;
}

const presenceChanged = topic<PresenceEvent>('presence changed');

/** Without a sign of the member for so long, nobody sits at the device any more. */
const IDLE = 5 * 60_000;

/** A page that reloads or a network that changes isn't a departure. */
const GRACE = 3000;

interface Connection {
  memberId: number;
  close: () => void;
}

/** Knows who is online: whoever has the app open and has done something in it lately. */
export class Presence {
  private readonly connections = new Set<Connection>();
  private readonly departures = new Map<number, NodeJS.Timeout>();

  constructor(private readonly events: Events) {}

  get onlineIds() {
    return [...this.departures.keys()];
  }

  /** The member has opened the app; answers what to call when that connection is gone. */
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

  /** Cuts off every device of a member whose sessions are over; their apps then find that out. */
  disconnect(memberId: number) {
    for (const { close } of this.connectionsOf(memberId)) close();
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
  notifyUserIsOnline: (_: unknown, { presence, asker }: Context) => {
    presence.checkIn(asker.id);
    return true;
  },
};

export const presenceSubscriptions = {
  userOnlineNotification: ({ userId }: { userId: number }, { events }: Context) =>
    events.listen(presenceChanged, (event) => (event.id === userId ? event : undefined)),
};
