/** Converts an id from a number or a route parameter. Invalid text returns NaN, which is sent as null. */
export function toInteger(id: number | string | null | undefined) {
  return Number.parseInt(String(id), 10);
}
