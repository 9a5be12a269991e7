import { type ComponentType, type LazyExoticComponent, lazy } from 'react';

type Module<Props> = { default: ComponentType<Props> };

/** A promise would keep React waiting although the module is here. */
const known = <Value>(value: Value) =>
  // biome-ignore lint/suspicious/noThenProperty: React asks for nothing else of a promise
  ({ then: (take: (value: Value) => void) => take(value) }) as unknown as Promise<Value>;

/**
 * Like React's `lazy`, with a `preload` to fetch the code ahead. Code that has been fetched draws at once, while `lazy`
 * would still show the fallback, and then for 300 ms at least.
 */
export function preloadable<Props extends object>(
  load: () => Promise<Module<Props>>,
): LazyExoticComponent<ComponentType<Props>> & { preload: () => void } {
  let fetched: Module<Props> | undefined;
  const fetchModule = async () => {
    fetched = await load();
    return fetched;
  };
  const Component = lazy(() => (fetched ? known(fetched) : fetchModule()));
  // What fails now is tried again when it is shown, which then tells of a failure.
  return Object.assign(Component, { preload: () => void fetchModule().catch(() => undefined) });
}
