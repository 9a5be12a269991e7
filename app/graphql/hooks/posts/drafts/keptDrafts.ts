import { getMainDomain } from 'app/_helpers/auth';
import { openStorages } from 'app/_helpers/auth/storage';
import { holdTab, TAB } from 'app/_helpers/tab';

const PREFIX = 'kept-draft-';
const LOCK = 'kept-drafts';

/** Without locks a page counts as gone when it hasn't touched its drafts for so long; a living one tries again sooner. */
const SILENCE = 3 * 60_000;

/** What a member has written and no server has yet. It stays on the device until one does. */
export interface KeptDraft<Input = unknown> {
  key: string;
  /** The member, as `ownerOf` names them. */
  owner: string;
  /** The tab whose page looks after it. */
  page: string;
  touched: number;
  /** The post or comment that it belongs to, once there is one. */
  id: number | null;
  input: Input;
  /** What a draft was to be made of when the last answer failed to come. */
  unanswered?: Input;
}

/** A phone can change servers, and each has its own member 5. */
export const ownerOf = (memberId: number) => `${getMainDomain()} ${memberId}`;

/** Storage that outlives the tab, where the tenant allows it. */
const storage = () => openStorages().at(-1);

export function keep(draft: Omit<KeptDraft, 'page' | 'touched'>) {
  holdTab();
  try {
    storage()?.setItem(PREFIX + draft.key, JSON.stringify({ ...draft, page: TAB, touched: Date.now() }));
  } catch {
    // A full storage leaves the text where it was before: on the page, and soon on the server.
  }
}

export function forget(key: string) {
  storage()?.removeItem(PREFIX + key);
}

function readAll(): KeptDraft[] {
  const held = storage();
  const keys = Object.keys(held ?? {}).filter((key) => key.startsWith(PREFIX));
  return keys.flatMap((key) => {
    try {
      return JSON.parse(held?.getItem(key) ?? '') as KeptDraft;
    } catch {
      return [];
    }
  });
}

/** The member's drafts that this tab looks after. */
export const listOwn = (owner: string) =>
  readAll().filter((draft) => draft.owner === owner && draft.page === TAB);

/**
 * Takes over what tabs left behind that are gone, whoever wrote it; each goes to one tab only. What was written in one
 * that is still open waits there, whichever of them is the first to sign in after a session has ended.
 */
export async function takeOver() {
  holdTab();
  const { locks } = navigator;
  const take = async () => {
    const living = locks && (await locks.query()).held?.map(({ name }) => name);
    const isGone = ({ page, touched }: KeptDraft) =>
      living ? !living.includes(page) : Date.now() - touched > SILENCE;
    for (const draft of readAll()) {
      if (draft.page !== TAB && isGone(draft)) keep(draft);
    }
  };
  await (locks ? locks.request(LOCK, take) : take());
}
