import { onTestFinished } from 'vitest';

interface Faults {
  /** The delay in milliseconds before the request is sent. */
  delay?: () => number;
  /**
   * What happens to the request with this number, counted from 1: "lost" requests never reach the server,
   * "unanswered" ones do.
   */
  outcomeOf?: (request: number) => 'answered' | 'lost' | 'unanswered';
}

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Delays or loses mutations and uploads, or only their responses, until the test ends. */
export function simulateFaults({ delay = () => 0, outcomeOf = () => 'answered' }: Faults) {
  const { fetch } = window;
  const { send } = XMLHttpRequest.prototype;
  let requests = 0;
  const nextFate = () => {
    requests += 1;
    return outcomeOf(requests);
  };
  window.fetch = async (input, init) => {
    if (!/mutation \w/.test(String(init?.body))) return fetch(input, init);
    const outcome = nextFate();
    await wait(delay());
    const response = outcome === 'lost' ? undefined : await fetch(input, init);
    if (!response || outcome === 'unanswered') throw new TypeError('Failed to fetch');
    return response;
  };
  XMLHttpRequest.prototype.send = function sendLater(body) {
    const isLost = nextFate() !== 'answered';
    void wait(delay()).then(() =>
      isLost ? this.dispatchEvent(new ProgressEvent('error')) : send.call(this, body),
    );
  };
  const mend = () => {
    window.fetch = fetch;
    XMLHttpRequest.prototype.send = send;
  };
  onTestFinished(mend);
  return mend;
}
