import { getMainDomain } from 'app/_helpers/auth';
import { openStorages } from 'app/_helpers/auth/storage';
import { lockTab, TAB } from 'app/_helpers/tab';

const PREFIX = 'kept-draft-';
const LOCK = 'kept-drafts';

/**
 * In browsers without the Web Locks API, a tab counts as closed if its drafts haven't changed for this long, even if it
 * is only idle.
 */
const TAB_TIMEOUT = 3 * 60_000;

/** Text that isn't on any server yet. It stays on the device until it is. */
export interface StoredDraft<Input = unknown> {
  key: string;
  /** The member, as returned by `ownerOf`. */
  owner: string;
  /** The tab that saves this draft. */
  page: string;
  touched: number;
  /** The id of the post or comment, once it exists. */
  id: number | null;
  input: Input;
  /** The content of a create request that got no response. */
  unanswered?: Input;
}

/** Includes the server, since a phone can switch servers and user ids are only unique within one. */
export const ownerOf = (memberId: number) => `${getMainDomain()} ${memberId}`;

/** Storage that outlives the tab, if the tenant allows it. */
const storage = () => openStorages().at(-1);

export function storeDraft(draft: Omit<StoredDraft, 'page' | 'touched'>) {
  lockTab();
  try {
    storage()?.setItem(PREFIX + draft.key, JSON.stringify({ ...draft, page: TAB, touched: Date.now() }));
  } catch {
    // If the storage is full, the text is still on the page and soon on the server.
  }
}

export function removeStoredDraft(key: string) {
  storage()?.removeItem(PREFIX + key);
}

function readAll(): StoredDraft[] {
  const openStorage = storage();
  const keys = Object.keys(openStorage ?? {}).filter((key) => key.startsWith(PREFIX));
  return keys.flatMap((key) => {
    try {
      return JSON.parse(openStorage?.getItem(key) ?? '') as StoredDraft;
    } catch {
      return [];
    }
  });
}

/** The member's drafts that belong to this tab. */
export const listDraftsOfTab = (owner: string) =>
  readAll().filter((draft) => draft.owner === owner && draft.page === TAB);

/**
 * Takes over the drafts of closed tabs, whichever member wrote them. Each draft goes to a single tab. Drafts of an
 * open tab stay there, even if another tab signs in first after the session has ended.
 */
export async function adoptOrphanedDrafts() {
  lockTab();
  const { locks } = navigator;
  const take = async () => {
    const openTabs = locks && (await locks.query()).held?.map(({ name }) => name);
    const isGone = ({ page, touched }: StoredDraft) =>
      openTabs ? !openTabs.includes(page) : Date.now() - touched > TAB_TIMEOUT;
    for (const draft of readAll()) {
      if (draft.page !== TAB && isGone(draft)) storeDraft(draft);
    }
  };
  await (locks ? locks.request(LOCK, take) : take());
}
