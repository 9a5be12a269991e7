/*
 * Runs random sequences of edits, lost requests, reloads and publishing on two simulated devices,
 * and checks that both end with the same post and that no edit is lost. The fake server holds the
 * post, and each device keeps its own state, saved record and draft queue. Along with the acts,
 * the run records what must remain. It then lets the devices settle on a good network and compares
 * their views with that record. Time is faked, so nothing proceeds unless the run advances the
 * timers.
 */
import {
  type Attachment,
  type FileItem,
  savedAttachmentToFileItem,
} from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import type { FormDefinition } from 'app/graphql/hooks/forms/getForm';
import type { DraftInput, PostInput } from 'app/graphql/hooks/posts/drafts/DraftInput';
import { listStoredDrafts, makeDraft, untrackDraft } from 'app/graphql/hooks/posts/drafts/openDraft';
import type { SavedDraft } from 'app/graphql/hooks/posts/drafts/useDraftServer';
import { mapValues } from 'es-toolkit';
import fc from 'fast-check';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { savedMentionsOf, toTexts } from './comparator/compareMentionsAndTags';
import { type PostEdits, pickChanges } from './editableValues';
import { mergeEdits, type Saves } from './mergeEdits';
import { queueEdits, restoreEdits, toInput } from './queueEdits';
import { getInitialState } from './reducer';
import { savedValueOf } from './savedValueOf';
import { findConflicts, resolveConflict } from './textConflicts';
import { type EditorState, type PostContent, PostContextMode, type SavedPost } from './types';
import { files, picks } from './valueKinds';

/*
 * Several devices edit the same post with the real merge and the real queue, on a network that loses requests and
 * responses. fast-check generates what happens, and prints the shortest sequence that fails.
 */

/** More sequences find rarer faults: `SEQUENCES=2500 npm run unit -- simulation`. */
const SEQUENCES = Number(process.env.SEQUENCES ?? 60);

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
/**
 * A promise that never settles, for responses to a page that is gone.
 */
const nobody = () => new Promise<never>(() => undefined);

const types = { body: 'textarea', assigned: 'mention', done: 'checkbox', contact: 'contact' };
const form = {
  fields: Object.entries(types).map(([name, type]) => ({ name, type })),
} as FormDefinition;

/** A server with one post. */
function startServer(isDraft: boolean) {
  const post: PostContent & { draft: boolean; folder: number } = { draft: isDraft, folder: 1 };
  // Counts the reads so that file URLs differ in every response. A merge that took a new URL for a
  // change would then never come to rest.
  let responses = 0;
  /** Only a server with conditional saves could prevent changes between another device's check and its save. */
  let lock = { owner: '', until: 0 };
  const server = {
    writes: 0,
    // Returns a deep copy. Otherwise a device would see later saves through its old record, and
    // its base would change unnoticed.
    read(): SavedPost {
      responses += 1;
      const url = (id: unknown) => `/files/${id}?response=${responses}`;
      const files = (post.attachments ?? []).map(({ id, note }) => ({
        id,
        note,
        url: url(id),
        thumbnailUrl: url(id),
      }));
      const content = {
        form: post.form ?? {},
        attachments: files as unknown as Attachment[],
        mentions: toTexts(post.mentions).map((id) => ({ user_id: Number(id) })),
      };
      const { draft, folder } = post;
      return structuredClone({
        id: 1,
        draft,
        isPrivate: false,
        room: { id: 1 },
        folder: { id: folder },
        content,
      }) as SavedPost;
    },
    save({ content, folderId }: PostEdits, isPublished = false) {
      server.writes += 1;
      const fields = Object.entries(content.form ?? {}).map(([name, { value }]) => {
        // Member fields arrive as text but are stored as records: 'users-12' becomes a user_id of
        // 12.
        const members = () =>
          toTexts(value).map((entry) => ({ user_id: Number(entry.replace('users-', '')) }));
        const stored = types[name as keyof typeof types] === 'mention' ? members() : value;
        return [name, { value: typeof stored === 'string' ? stored.trim() : stored }];
      });
      // Form fields that weren't sent keep their values, while attachments and mentions are
      // replaced as a whole. The merged form has to come last, or the partial form in the content
      // would overwrite it.
      Object.assign(post, content, { form: { ...post.form, ...Object.fromEntries(fields) } });
      if (folderId) post.folder = folderId;
      if (isPublished) post.draft = false;
      return server.read();
    },
    /** `handle` runs when the request arrives. */
    async request(owner: string, isCheck: boolean, handle: () => SavedPost) {
      // Waits one millisecond past the end of the other device's lock. The lock still holds in its
      // last millisecond, which is when the response to the check arrives, so a save sent right
      // then gets in first.
      while (lock.owner !== owner && lock.until >= Date.now()) await wait(lock.until - Date.now() + 1);
      if (isCheck) lock = { owner, until: Date.now() + DELAY };
      // The change takes effect before the response travels, so a save whose response is lost has
      // still been stored.
      const response = handle();
      await wait(DELAY);
      return response;
    },
  };
  return server;
}

const DELAY = 400;

type Network = 'good' | 'offline' | 'loses responses';

/** A page with the post in an editor. */
function startDevice(server: ReturnType<typeof startServer>, name: string, isDraft: boolean) {
  const device = { network: 'good' as Network, isPublishing: false };
  let state: EditorState;
  let saved: SavedPost;
  let draft: ReturnType<typeof makeDraft>;

  let mode = isDraft ? PostContextMode.add : PostContextMode.edit;

  const post = () => ({ mode, saved, form, isPrivate: false });
  // Every change of the state goes through here, so that the queue learns of it, whether it comes
  // from the member or from a merge.
  const show = (next: EditorState) => {
    state = next;
    queueEdits(draft, state, post());
  };
  const applyRecord = (record: SavedDraft, saves: Saves) => {
    // Has to come before show, since post() passes this record on to queueEdits.
    saved = record as SavedPost;
    show(mergeEdits(state, saved, saves));
  };
  const request = async (isCheck: boolean, handle: () => SavedPost) => {
    // Remembers the page that asks. After a reload the draft is another one, and the old page must
    // not receive the response.
    const thisPage = draft;
    // Only saves lose their responses; checks either work or fail offline. When offline, the
    // request fails before it reaches the server.
    const isLost = device.network === 'loses responses' && !isCheck;
    if (device.network === 'offline') throw new TypeError('Failed to fetch');
    const response = await server.request(name, isCheck, handle);
    if (draft !== thisPage) return nobody();
    if (isLost) throw new TypeError('Failed to fetch');
    return response as SavedDraft;
  };
  // Loads the page: takes up the draft that this device has stored, if there is one, and connects
  // the queue to the server and the editor.
  const open = () => {
    const stored = listStoredDrafts(name)[0];
    const send = async (_id: number | null, input: DraftInput) => {
      const changes = pickChanges(input as PostInput);
      // With nothing to change, the base serves as the answer and no request is made.
      return changes ? request(false, () => server.save(changes)) : (input.base as SavedDraft);
    };
    const read = () => request(true, server.read);
    const options = {
      id: 1,
      isComment: false,
      owner: name,
      server: { send, read, find: async () => 1, readFields: async () => [] },
    };
    draft = makeDraft(options, stored);
    draft.editor = {
      onSaved: (record, sent) => applyRecord(record, { answered: sent as PostEdits }),
      onCheck: (record, unanswered) => applyRecord(record, { unanswered: unanswered as PostEdits }),
    };
    // Reads the server directly, so a page opens at once even if the step's network is offline.
    saved = server.read();
    // The fresh record is only the base if nothing is stored. Stored edits bring their own base,
    // against which restoreEdits merges them.
    show(restoreEdits({ ...getInitialState(saved), base: saved }, draft, saved));
  };
  open();
  // Also clears isPublishing: if the page closes during a publish request, that call never settles
  // and couldn't clear it.
  const close = () => {
    void draft.queue.pause();
    untrackDraft(draft);
    device.isPublishing = false;
  };

  // Replaces whole properties of the content, so a caller that changes one form field has to pass
  // the others too.
  const edit = (content: PostContent) => show({ ...state, content: { ...state.content, ...content } });
  const field = (name: keyof typeof types) => ({
    get: () => state.content.form?.[name]?.value ?? savedValueOf(saved, name),
    set: (value: unknown) => edit({ form: { ...state.content.form, [name]: { value } } }),
  });
  const [body, contact] = [field('body'), field('contact')];
  // Edits one part of the contact but stores the whole value, so two devices that change different
  // parts rely on the merge to keep both.
  const contactPart = (key: string) => ({
    get: () => (contact.get() as Record<string, unknown> | null)?.[key],
    set: (value: unknown) => contact.set({ ...(contact.get() as object), [key]: value }),
  });
  const listFiles = () => state.content.attachments ?? files.fromSaved(saved.content?.attachments);
  /** What the member sees and changes. */
  const values = {
    body: {
      get: () => String(body.get() ?? '').trim(),
      // Servers trim texts.
      set: (text: string) => body.set(`${text} `),
    },
    done: field('done'),
    label: contactPart('button_label'),
    person: contactPart('id'),
    folder: {
      get: () => state.folderId ?? saved.folder?.id,
      set: (folderId: number) => show({ ...state, folderId }),
    },
    caption: {
      // The caption belongs to whichever file is first, so removing or adding files can change
      // what this returns.
      get: () => listFiles()[0]?.note,
      set: (note: number) =>
        edit({
          attachments: listFiles().map((file, index) => (index > 0 ? file : { ...file, note: `${note}` })),
        }),
    },
  };
  const list = (
    read: (post: SavedPost) => string[],
    getEdited: () => unknown,
    set: (entries: string[]) => void,
  ) => ({
    // Undefined means not edited and falls back to the saved list. An edited list counts even when
    // it is empty.
    get: () => (getEdited() === undefined ? read(saved) : toTexts(getEdited())),
    set,
    /** Whether this device knows that the server has the entry. */
    isSaved: (entry: string) => read(state.base as SavedPost).includes(entry),
  });
  const lists = {
    assigned: list(
      (post) => picks.fromSaved(savedValueOf(post, 'assigned')),
      () => state.content.form?.assigned?.value,
      (entries) => field('assigned').set(entries.join(',')),
    ),
    mentions: list(
      savedMentionsOf,
      () => state.content.mentions,
      (entries) => edit({ mentions: entries.join(',') }),
    ),
    files: list(
      (post) => (post.content?.attachments ?? []).map(({ id }) => String(id)),
      () => state.content.attachments?.map(({ id }) => id),
      (ids) =>
        edit({
          attachments: ids.map((id) => listFiles().find((file) => String(file.id) === id) ?? newFile(id)),
        }),
    ),
  };

  return Object.assign(device, {
    values,
    lists,
    view: () => mapValues({ ...values, ...lists }, ({ get }) => get()),
    /** Receives a live event. */
    refresh: () => applyRecord(server.read() as SavedDraft, { unanswered: draft.unanswered as PostEdits }),
    close,
    // State in memory is lost here. Unsaved edits come back only through the stored draft.
    reload: () => {
      close();
      open();
    },
    hasConflict: () => findConflicts(state, saved).length > 0,
    /** Returns the version that was given up. */
    resolve: (isNewer: boolean) => {
      // Both texts have to be read before show replaces the state. Taking the newer text gives up
      // the member's own, at index 1; keeping the own text gives up the server's, at index 0.
      const versions = [String(savedValueOf(saved, 'body') ?? ''), values.body.get()];
      show(resolveConflict(state, saved, { name: 'body', isNewer }));
      return versions[isNewer ? 1 : 0] as string;
    },
    /** Publishes the draft or the changes, and closes the editor. */
    publish: async () => {
      if (device.isPublishing || (mode === PostContextMode.edit && !pickChanges(state))) return;
      device.isPublishing = true;
      // Pauses the queue so that it doesn't save while the publish request is under way.
      await draft.queue.pause();
      try {
        const merge = await draft.checkForChanges(toInput(state, post()), 0);
        // Builds the input again, since the state may have changed while the check was waiting.
        const input = merge(toInput(state, post()));
        // Set before the request: if its response is lost, later merges need to know what may have
        // arrived.
        draft.unanswered = input;
        // Without a response, the client reads the post to find out whether it was published.
        const publish = request(false, () => server.save(input, true));
        const published = await publish.catch(() => request(true, server.read));
        // Differences that remain between the input and the server's record mean that the request
        // hasn't arrived. The edits then stay, and the member can publish again.
        if (pickChanges({ ...input, base: published as SavedPost })) throw new Error('Not published');
        saved = published as SavedPost;
        draft.unanswered = undefined;
        await draft.queue.drop();
        // From now on the post is edited as a published one, so its changes wait for the next
        // publish.
        mode = PostContextMode.edit;
        show({ ...getInitialState(saved), base: saved });
      } catch {
        // The member reads that it has failed.
      }
      // Runs after a failure too, or the queue would stay paused.
      draft.queue.resume();
      device.isPublishing = false;
    },
    isIdle: () => !pickChanges(state) && !draft.queue.getStatus().hasUnsaved,
  });
}

const newFile = (id: string): FileItem =>
  savedAttachmentToFileItem({ id: Number(id), saved: { id: Number(id), note: '', url: '' } as Attachment });

type Device = ReturnType<typeof startDevice>;

interface Step {
  device: number;
  act: string;
  choice: number;
  network: Network;
  pause: number;
}

const device = fc.nat(1);
/**
 * Half of the steps have a good network, since it is listed twice. A choice from 0 to 5 picks a
 * list entry or a side of a conflict.
 */
const steps = (acts: readonly string[]) =>
  fc.array(
    fc.record<Step>({
      device,
      act: fc.constantFrom(...acts),
      choice: fc.nat(5),
      network: fc.constantFrom('good', 'good', 'offline', 'loses responses'),
      // Before a save, during it, after it, and after a retry.
      pause: fc.constantFrom(0, 300, 3500, 4500, 9000),
    }),
    { maxLength: 14, size: 'max' },
  );

beforeEach(() => {
  vi.useFakeTimers();
  const items = new Map<string, string>();
  const storage = new Proxy(
    {
      getItem: (key: string) => items.get(key) ?? null,
      setItem: (key: string, value: string) => void items.set(key, value),
      removeItem: (key: string) => void items.delete(key),
    },
    {
      ownKeys: () => [...items.keys()],
      // Object.keys skips keys without an enumerable descriptor. It has to be configurable as
      // well, because a proxy may not report a fixed property that its target lacks.
      getOwnPropertyDescriptor: () => ({ enumerable: true, configurable: true }),
    },
  );
  vi.stubGlobal('window', { sessionStorage: storage, addEventListener: () => undefined });
  vi.stubGlobal('navigator', {});
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** What the devices do, by the values that they change. */
const groups = {
  texts: ['type', 'type', 'resolve'],
  assignees: ['add assigned', 'remove assigned'],
  mentions: ['add mentions', 'remove mentions'],
  files: ['add files', 'remove files', 'choose caption'],
  choices: ['choose done', 'choose folder', 'choose label', 'choose person'],
};
/**
 * Compared by identity below: only this group publishes drafts, while published posts are
 * published in every group.
 */
const everything = Object.values(groups).flat();

test.for(
  Object.entries({ ...groups, everything }).flatMap(([what, acts]) => [
    { what, isDraft: true, post: 'a draft', acts: [...acts, ...(acts === everything ? ['publish'] : [])] },
    { what, isDraft: false, post: 'a published post', acts: [...acts, 'publish', 'publish'] },
  ]),
)(
  '$what of $post stay as two devices have changed them',
  { timeout: 1_800_000 },
  async ({ acts, isDraft }) => {
    const property = fc.asyncProperty(steps([...acts, 'refresh', 'reload']), (sequence) =>
      run(sequence, isDraft),
    );
    // The fixed seed repeats the same sequences in every run, so a failure can be reproduced.
    await fc.assert(property, { numRuns: SEQUENCES, seed: 1 });
  },
);

/**
 * Gives devices new names in each sequence. A failing sequence ends before its devices are closed,
 * and their drafts mustn't turn up in the next one.
 */
let runs = 0;

/**
 * Plays one sequence, then repeats rounds of waiting, refreshing and publishing until the devices
 * are at rest, and compares the outcome with what the steps have recorded.
 */
async function run(sequence: readonly Step[], isDraft: boolean) {
  runs += 1;
  for (const key of Object.keys(window.sessionStorage)) window.sessionStorage.removeItem(key);
  const server = startServer(isDraft);
  const devices = [0, 1].map((index) => startDevice(server, `device ${runs}-${index}`, isDraft));
  /** Everything that must be there in the end. */
  const expected = {
    body: new Set<string>(),
    assigned: new Set<string>(),
    mentions: new Set<string>(),
    files: new Set<string>(),
  };
  /** Removed before the device that has added them knew that they were saved. Only the server could tell. */
  const unsure = new Set<string>();
  /** Choices that only one device has made. */
  const chosen = new Map<string, { own: Device | null; value?: number }>();

  const resolve = (own: Device, isNewer: boolean) => {
    if (!own.hasConflict()) return;
    for (const word of toWords(own.resolve(isNewer))) expected.body.delete(word);
    // Adds the visible words again, because both versions can share some. Giving up 'word0 word2'
    // for 'word0 word1' first deletes word0 as well.
    for (const word of toWords(own.values.body.get())) expected.body.add(word);
  };
  const change = (
    own: Device,
    verb: string,
    name: string,
    { choice, number }: { choice: number; number: number },
  ) => {
    if (name in own.lists) {
      const listName = name as keyof Device['lists'];
      const list = own.lists[listName];
      const entries = list.get();
      // Numbers come from the step's index, so added entries are unique: step 3 adds 13, or
      // 'users-13' as an assignee. For a removal, choice 5 among three entries takes index 2. An
      // empty list gives undefined, and the step does nothing.
      const entry =
        verb === 'add' ? `${name === 'assigned' ? 'users-' : ''}${number}` : entries[choice % entries.length];
      if (entry === undefined) return;
      list.set(verb === 'add' ? [...entries, entry] : entries.filter((other) => other !== entry));
      if (verb === 'add') expected[listName].add(entry);
      else expected[listName].delete(entry);
      // The device shows the entry, but its base lacks it, so it can't tell a removal elsewhere
      // from its own unsaved addition.
      const isNews = ({ lists }: Device) =>
        lists[listName].get().includes(entry) && !lists[listName].isSaved(entry);
      if (verb === 'remove' && devices.some(isNews)) unsure.add(entry);
    } else {
      own.values[name as 'folder'].set(number);
      // Once two devices have set the same value, either may win. The owner becomes null, which
      // equals no device, so the value stays unchecked for the rest of the sequence.
      const hasConflict = chosen.has(name) && chosen.get(name)?.own !== own;
      chosen.set(name, hasConflict ? { own: null } : { own, value: number });
    }
  };

  for (const [index, { device, act, choice, network, pause }] of sequence.entries()) {
    const own = devices[device] as Device;
    const [verb = '', name = ''] = act.split(' ');
    // Stays in force until this device's next step, so it also affects saves and retries that
    // start later.
    own.network = network;
    // The editor is disabled while the member publishes.
    if (own.isPublishing && verb !== 'reload') continue;
    if (verb === 'type') {
      own.values.body.set(`${own.values.body.get()} word${index}`);
      expected.body.add(`word${index}`);
    } else if (verb === 'resolve') resolve(own, choice > 2);
    else if (verb === 'refresh') own.refresh();
    else if (verb === 'reload') own.reload();
    else if (verb === 'publish') void own.publish();
    else change(own, verb, name, { choice, number: index + 10 });
    // The asynchronous variant also lets promises continue between timers, which the requests
    // depend on.
    await vi.advanceTimersByTimeAsync(pause);
  }

  for (const own of devices) own.network = 'good';
  // Ends once a whole round has caused no write and no device has edits left. Starting at -1
  // ensures at least one round.
  for (
    let writes = -1, rounds = 0;
    server.writes !== writes || devices.some((own) => !own.isIdle());
    rounds += 1
  ) {
    // Catches devices that keep overwriting each other and would never settle.
    if (rounds > 12) throw new Error('The devices keep sending.');
    writes = server.writes;
    for (const own of devices) {
      await vi.advanceTimersByTimeAsync(130_000);
      own.refresh();
      // Keeps the device's own text, and the words of the server's version leave the expected
      // ones.
      resolve(own, false);
      // Changes of a published post aren't sent by the queue, so each device has to publish them.
      // The timers advance alongside, or the requests would never finish.
      if (!server.read().draft) await Promise.all([own.publish(), vi.advanceTimersByTimeAsync(5000)]);
    }
  }

  const [laptop, phone] = devices.map((own) => own.view() as View) as [View, View];
  expect(laptop).toEqual(phone);
  // Sorted, since only the presence of the words is checked, not their order.
  expect(toWords(laptop.body).sort()).toEqual([...expected.body].sort());
  for (const name of ['assigned', 'mentions', 'files'] as const)
    expect(laptop[name].filter((entry) => !unsure.has(entry)).sort()).toEqual([...expected[name]].sort());
  // Choices that both devices have made carry no value here. For them, only the equality of the
  // two views counts.
  for (const [name, { value }] of chosen) {
    // The captioned file may have been removed.
    if (value !== undefined && name !== 'caption') expect(laptop).toMatchObject({ [name]: value });
  }
  // A stored draft that remains would bring back settled edits when the post is opened again.
  expect(Object.keys(window.sessionStorage), 'stored drafts').toEqual([]);
  for (const own of devices) own.close();
}

type View = Record<keyof Device['lists'], string[]> & { body: string };

/**
 * Splitting an empty text gives one empty string, which must not count as a word.
 */
const toWords = (text: string) => text.split(' ').filter(Boolean);
