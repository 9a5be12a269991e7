/** Names a list of posts in the registry that flags stale lists (`PostListRefetchContext`). */
export function getListKey(type: string, id?: string | number) {
  return id ? `${type}-${id}` : type;
}
