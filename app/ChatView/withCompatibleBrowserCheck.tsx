import { type ComponentType, createElement, lazy, Suspense } from 'react';

const UnsupportedBrowserWarning = lazy(() => import('app/_components/UnsupportedBrowserWarning'));

const isInternetExplorer = () => /MSIE |Trident\//.test(window.navigator.userAgent);

/** Replaces the component with a warning in Internet Explorer, which can't run it. */
export function withCompatibleBrowserCheck<Props extends object>(Component: ComponentType<Props>) {
  return function Checked(props: Props) {
    if (!isInternetExplorer()) return createElement(Component, props);
    return (
      <Suspense>
        <UnsupportedBrowserWarning />
      </Suspense>
    );
  };
}
