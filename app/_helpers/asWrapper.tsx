import { type ComponentType, createElement, type ReactNode } from 'react';

/** Turns a provider into a function that puts a component inside it, whatever properties the component takes. */
export function asWrapper(Provider: ComponentType<{ children: ReactNode }>) {
  return <Props extends object>(Component: ComponentType<Props>) =>
    function Wrapped(props: Props) {
      return <Provider>{createElement(Component, props)}</Provider>;
    };
}
