/** The name of a list of posts, here and in the registry that tells lists to load again. */
export function getListKey(type: string, id?: string | number) {
  return id ? `${type}-${id}` : type;
}
