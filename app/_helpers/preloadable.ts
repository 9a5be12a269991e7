import { type ComponentType, createElement, memo } from 'react';
import { reload } from './auth';
import { findDeadEnd, isOfFile } from './missingFile';
import { retryNow, retryUntilSuccess, UNREACHABLE } from './retry';

type Module<Props> = { default: ComponentType<Props> };

/** Code that couldn't be fetched. Error boundaries show a message and render again once the code is here. */
export class MissingCode extends Error {
  constructor(
    cause: unknown,
    /** Resolves once the code has loaded, or with an error whose `deadEnd` explains why it can't be. */
    readonly arrival: Promise<MissingCode | undefined>,
    /** Rejects if loading fails again, unless it reloads the page. */
    readonly retry: () => Promise<void>,
    /** Why only a reloaded page can get the code. */
    readonly deadEnd?: string,
  ) {
    super(deadEnd ?? UNREACHABLE, { cause });
  }
}

/** A page younger than this already has the newest code, and would reload endlessly. */
const AGE_FOR_RELOAD = 60_000;

/** For places where a reload loses no input. The reloaded page continues with the newest code. */
export function reloadForCode(error?: Error) {
  if (error instanceof MissingCode && error.deadEnd && performance.now() > AGE_FOR_RELOAD) reload();
}

/**
 * A component whose code loads on first render or earlier with `preload`. Unlike React's `lazy`, loaded code renders
 * immediately, and a failed load is retried.
 */
export function preloadable<Props extends object>(
  load: () => Promise<Module<Props>>,
): ComponentType<Props> & { preload: () => void; fetchCode: () => Promise<void> } {
  let Loaded: ComponentType<Props> | undefined;
  let failure: unknown;
  let settled: Promise<void> | undefined;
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
      retryNow();
    } catch (error) {
      if (await findDeadEnd(error)) reload();
      throw error;
    }
  };

  /** Resolves as soon as the code has loaded or an error can be shown. */
  const fetchCode = () => {
    settled ??= new Promise((resolve) => {
      void arrival.then(() => resolve());
      void retryUntilSuccess(load, (error, deadEnd) => {
        const retryOrReload = deadEnd ? async () => reload() : retry;
        failure = isOfFile(error) ? new MissingCode(error, arrival, retryOrReload, deadEnd) : error;
        resolve();
        if (deadEnd) arrive(failure as MissingCode);
      }).then(take);
    });
    return settled;
  };

  const draw = (props: Props) => {
    if (Loaded) return createElement(Loaded, props);
    // React suspends until a thrown promise resolves.
    throw failure ?? fetchCode();
  };
  return Object.assign(memo(draw), { preload: () => void fetchCode(), fetchCode });
}
