import { type ComponentType, createElement, lazy, memo } from 'react';

type Module<Props> = { default: ComponentType<Props> };

/** By then React has given up on code that could not be fetched, and whoever waits for it is told. */
const RETRY_PAUSE = 1000;

/** A promise would keep React waiting although the module is here. */
const known = <Value>(value: Value) =>
  // biome-ignore lint/suspicious/noThenProperty: React asks for nothing else of a promise
  ({ then: (take: (value: Value) => void) => take(value) }) as unknown as Promise<Value>;

/**
 * Like React's `lazy`, with a `preload` to fetch the code ahead. Code that has been fetched draws at once, while `lazy`
 * would still show the fallback, and then for 300 ms at least. After a failure `lazy` would fail until the next start;
 * here the code is fetched again when it is next shown.
 */
export function preloadable<Props extends object>(
  load: () => Promise<Module<Props>>,
): ComponentType<Props> & { preload: () => void } {
  let fetched: Module<Props> | undefined;
  const fetchModule = async () => {
    fetched = await load();
    return fetched;
  };
  const attempt = () =>
    lazy(() => {
      if (fetched) return known(fetched);
      const fetching = fetchModule();
      fetching.catch(() => window.setTimeout(startAgain, RETRY_PAUSE));
      return fetching;
    });
  let Loaded = attempt();
  const startAgain = () => {
    Loaded = attempt();
  };
  const draw = (props: Props) => createElement(Loaded as ComponentType<Props>, props);
  // What fails now is tried again when it is shown, which then tells of a failure.
  return Object.assign(memo(draw), { preload: () => void fetchModule().catch(() => undefined) });
}
