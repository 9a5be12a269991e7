import { type ComponentType, createElement, memo } from 'react';
import { keepTrying, tryNow, UNREACHABLE } from './nextTry';

type Module<Props> = { default: ComponentType<Props> };

/** Code that can't be fetched. An error boundary says so in its place, and draws the place again once the code is here. */
export class MissingCode extends Error {
  constructor(
    cause: unknown,
    readonly arrival: Promise<void>,
    /** Rejects if it fails again. */
    readonly retry: () => Promise<void>,
  ) {
    super(UNREACHABLE, { cause });
  }
}

/** As the browsers and the build say it. Any other failure is one of the code itself. */
const isOfLine = (error: unknown) => /dynamically imported|module script|preload/.test(String(error));

/**
 * A component whose code comes when it is first shown, or ahead of that with `preload`. Like React's `lazy`, but code
 * that is here draws at once, and code that could not be fetched is fetched again by itself.
 */
export function preloadable<Props extends object>(
  load: () => Promise<Module<Props>>,
): ComponentType<Props> & { preload: () => void; fetchCode: () => Promise<void> } {
  let Loaded: ComponentType<Props> | undefined;
  let failure: unknown;
  let news: Promise<void> | undefined;

  /** Settles as soon as the code is here, or its place has something to say. */
  const fetchCode = () => {
    news ??= new Promise((tell) => {
      const arrival = keepTrying(load, (error) => {
        failure = isOfLine(error) ? new MissingCode(error, arrival, () => load().then(tryNow)) : error;
        tell();
      }).then((module) => {
        Loaded = module.default;
        tell();
      });
    });
    return news;
  };

  const draw = (props: Props) => {
    if (Loaded) return createElement(Loaded, props);
    // React waits for a promise that is thrown.
    throw failure ?? fetchCode();
  };
  return Object.assign(memo(draw), { preload: () => void fetchCode(), fetchCode });
}
