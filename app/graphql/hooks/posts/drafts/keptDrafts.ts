import { getMainDomain } from 'app/_helpers/auth';
import { openStorages } from 'app/_helpers/auth/storage';
import { uuid } from 'app/_helpers/uuid';

const PREFIX = 'kept-draft-';
const LOCK = 'kept-drafts';

/** Without locks a page counts as gone when it hasn't touched its drafts for so long; a living one tries again sooner. */
const SILENCE = 3 * 60_000;

/** This page; another tab, or the same one loaded again, has another name. */
const PAGE = `page-${uuid()}`;

/** What a member has written and no server has yet. It stays on the device until one does. */
export interface KeptDraft<Input = unknown> {
  key: string;
  /** The member, as `ownerOf` names them. */
  owner: string;
  /** The page that looks after it. */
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

let isPageLocked = false;

/** Held as long as the page lives, so that others can tell. */
function lockPage() {
  if (isPageLocked) return;
  isPageLocked = true;
  void navigator.locks?.request(PAGE, () => new Promise(() => undefined));
}

export function keep(draft: Omit<KeptDraft, 'page' | 'touched'>) {
  lockPage();
  try {
    storage()?.setItem(PREFIX + draft.key, JSON.stringify({ ...draft, page: PAGE, touched: Date.now() }));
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

/** The member's drafts that this page looks after. */
export const listOwn = (owner: string) =>
  readAll().filter((draft) => draft.owner === owner && draft.page === PAGE);

/** Takes over what pages left behind that are gone, whoever wrote it; each goes to one page only. */
export async function takeOver() {
  lockPage();
  const { locks } = navigator;
  const take = async () => {
    const living = locks && (await locks.query()).held?.map(({ name }) => name);
    const isGone = ({ page, touched }: KeptDraft) =>
      living ? !living.includes(page) : Date.now() - touched > SILENCE;
    for (const draft of readAll()) {
      if (draft.page !== PAGE && isGone(draft)) keep(draft);
    }
  };
  await (locks ? locks.request(LOCK, take) : take());
}
