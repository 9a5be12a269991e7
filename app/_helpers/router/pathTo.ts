/*
 * Builds app URLs from route patterns, whose parameter names are read at compile time, so leaving
 * one out is a type error.
 */
import { routes } from './routes';

export type Route = (typeof routes)[keyof typeof routes];

/**
 * Recurses after each slash: "/a/:id/b/:tab" gives "id" | "tab".
 */
export type ParameterOf<Path extends string> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | ParameterOf<Rest>
  : Path extends `${string}:${infer Name}`
    ? Name
    : never;

type Values<Name extends string> = Record<Name, string | number>;

/** Builds the path of a page from its route, the route's parameters and an optional query. */
export function pathTo<Path extends Route>(
  route: Path,
  parameters: Values<ParameterOf<Path>>,
  search: Record<string, string | number | null> = {},
) {
  const values: Values<string> = parameters;
  const path = route.replace(/:(\w+)/g, (_, name: string) => encodeURIComponent(values[name] ?? ''));
  // Only null drops a parameter; 0 and '' stay. Names are inserted unencoded, unlike values.
  const query = Object.entries(search).flatMap(([name, value]) =>
    value === null ? [] : `${name}=${encodeURIComponent(value)}`,
  );
  return query.length > 0 ? `${path}?${query.join('&')}` : path;
}

export const draftsPath = pathTo(routes.posts, {}, { status: 'draft' });
