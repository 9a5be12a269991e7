/** What the composer writes: a post in a room, or one to chosen people. */
export enum AddPostType {
  Regular = 'Regular',
  Private = 'Private',
}
