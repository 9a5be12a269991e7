import { onTestFinished } from 'vitest';

interface Trouble {
  /** Milliseconds until a request leaves. */
  delay?: () => number;
  /** Every so manieth request gets no answer. */
  failEvery?: number;
}

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Makes mutations and uploads slow, late or lost until the end of the test. */
export function troubleServer({ delay = () => 0, failEvery = 0 }: Trouble) {
  const { fetch } = window;
  const { send } = XMLHttpRequest.prototype;
  let requests = 0;
  const isLost = () => {
    requests += 1;
    return failEvery > 0 && requests % failEvery === 0;
  };
  window.fetch = async (input, init) => {
    if (!/mutation [A-Z]/.test(String(init?.body))) return fetch(input, init);
    const isThisLost = isLost();
    await wait(delay());
    if (isThisLost) throw new TypeError('Failed to fetch');
    return fetch(input, init);
  };
  XMLHttpRequest.prototype.send = function sendLater(body) {
    const isThisLost = isLost();
    void wait(delay()).then(() =>
      isThisLost ? this.dispatchEvent(new ProgressEvent('error')) : send.call(this, body),
    );
  };
  const mend = () => {
    window.fetch = fetch;
    XMLHttpRequest.prototype.send = send;
  };
  onTestFinished(mend);
  return mend;
}
