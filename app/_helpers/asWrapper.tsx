import { type ComponentType, createElement, type ReactNode } from 'react';

/** Turns a context provider into a higher-order component. */
export function asWrapper(Provider: ComponentType<{ children: ReactNode }>) {
  return <Props extends object>(Component: ComponentType<Props>) =>
    function Wrapped(props: Props) {
      return <Provider>{createElement(Component, props)}</Provider>;
    };
}
