interface Likeable<Typename> {
  __typename: Typename;
  id: number;
  totalLikes: number;
}

/** What a like (1), or taking it back (-1), makes of a post or comment until the server has answered. */
export function withLike<Typename>({ __typename, id, totalLikes }: Likeable<Typename>, change: 1 | -1) {
  return { __typename, id, likedByMe: change > 0, totalLikes: Math.max(0, totalLikes + change) };
}
