/** An id as operations take it, from a number or a route's text. Text that begins with no number gives NaN, sent as null. */
export function toInteger(id: number | string | null | undefined) {
  return Number.parseInt(String(id), 10);
}
