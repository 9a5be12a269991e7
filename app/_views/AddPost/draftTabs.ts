/**
 * Two tabs that edit one draft would overwrite each other, so the tab that opened it last gets it: it claims the
 * draft, and the other tab saves its changes and closes its composer.
 */
type Message = { kind: 'claim' | 'wait' | 'free'; postId: number };

const RESPONSE_TIMEOUT = 150;
const MAX_WAIT = 20_000;

const openChannel = () => new BroadcastChannel('drafts-in-writing');

/** Resolves when no other tab is editing the draft, after 20 seconds at the latest. */
export function claimDraft(postId: number) {
  const channel = openChannel();
  return new Promise<void>((resolve) => {
    const finish = () => {
      channel.close();
      resolve();
    };
    let timer = setTimeout(finish, RESPONSE_TIMEOUT);
    channel.onmessage = ({ data }: MessageEvent<Message>) => {
      if (data.postId !== postId || data.kind === 'claim') return;
      clearTimeout(timer);
      if (data.kind === 'free') finish();
      else timer = setTimeout(finish, MAX_WAIT);
    };
    channel.postMessage({ kind: 'claim', postId } satisfies Message);
  });
}

/** Saves and gives up the draft when another tab claims it. Returns the function that stops listening. */
export function listenForClaims(postId: number, save: () => Promise<void>, giveUp: () => void) {
  const channel = openChannel();
  channel.onmessage = async ({ data }: MessageEvent<Message>) => {
    if (data.postId !== postId || data.kind !== 'claim') return;
    channel.postMessage({ kind: 'wait', postId } satisfies Message);
    await save();
    channel.postMessage({ kind: 'free', postId } satisfies Message);
    giveUp();
  };
  return () => channel.close();
}
