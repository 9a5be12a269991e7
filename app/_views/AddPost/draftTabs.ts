/**
 * Two tabs that write one draft would overwrite each other. So a draft goes on where it was opened last: that tab asks,
 * and the one that has the draft saves its last words and gives it up.
 */
type Message = { kind: 'claim' | 'wait' | 'free'; postId: number };

const ANSWER_TIME = 150;
const LONGEST_WAIT = 20_000;

const openChannel = () => new BroadcastChannel('drafts-in-writing');

/** Settles when no other tab writes the draft any more. */
export function claimDraft(postId: number) {
  const channel = openChannel();
  return new Promise<void>((resolve) => {
    const goOn = () => {
      channel.close();
      resolve();
    };
    let timer = setTimeout(goOn, ANSWER_TIME);
    channel.onmessage = ({ data }: MessageEvent<Message>) => {
      if (data.postId !== postId || data.kind === 'claim') return;
      clearTimeout(timer);
      if (data.kind === 'free') goOn();
      else timer = setTimeout(goOn, LONGEST_WAIT);
    };
    channel.postMessage({ kind: 'claim', postId } satisfies Message);
  });
}

/** Hears when another tab wants the draft; the answer ends that. */
export function guardDraft(postId: number, save: () => Promise<void>, giveUp: () => void) {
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
