/** What the composer writes: a post in a room, or a private post. */
export enum AddPostType {
  Regular = 'Regular',
  Private = 'Private',
}
