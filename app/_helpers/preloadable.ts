import { type ComponentType, createElement, memo } from 'react';
import { reload } from './auth';
import { findDeadEnd, isOfFile } from './missingFile';
import { keepTrying, tryNow, UNREACHABLE } from './nextTry';

type Module<Props> = { default: ComponentType<Props> };

/** Code that can't be fetched. An error boundary says so in its place, and draws the place again once the code is here. */
export class MissingCode extends Error {
  constructor(
    cause: unknown,
    /** Resolves once the code is here, or with the dead end that was found since. */
    readonly arrival: Promise<MissingCode | undefined>,
    /** Rejects if it fails again, unless it begins the page anew. */
    readonly retry: () => Promise<void>,
    /** Why only a page that is loaded anew can get it. */
    readonly deadEnd?: string,
  ) {
    super(deadEnd ?? UNREACHABLE, { cause });
  }
}

/** A younger page than this has the newest code already, and would only begin again and again. */
const AGE_FOR_RELOAD = 60_000;

/** For places where nothing would be lost: the click that led there goes on in a page with the newest code. */
export function reloadForCode(error?: Error) {
  if (error instanceof MissingCode && error.deadEnd && performance.now() > AGE_FOR_RELOAD) reload();
}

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
  let arrive: (deadEnd?: MissingCode) => void = () => undefined;
  const arrival = new Promise<MissingCode | undefined>((settle) => {
    arrive = settle;
  });

  const take = (module: Module<Props>) => {
    Loaded = module.default;
    arrive();
  };
  const retry = async () => {
    try {
      take(await load());
      tryNow();
    } catch (error) {
      if (await findDeadEnd(error)) reload();
      throw error;
    }
  };

  /** Settles as soon as the code is here, or its place has something to say. */
  const fetchCode = () => {
    news ??= new Promise((tell) => {
      void arrival.then(() => tell());
      void keepTrying(load, (error, deadEnd) => {
        const goOn = deadEnd ? async () => reload() : retry;
        failure = isOfFile(error) ? new MissingCode(error, arrival, goOn, deadEnd) : error;
        tell();
        if (deadEnd) arrive(failure as MissingCode);
      }).then(take);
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
