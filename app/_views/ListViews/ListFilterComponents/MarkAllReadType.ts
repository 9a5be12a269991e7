/**
 * Names the lists that can be marked as read.
 */
export enum MarkAllReadType {
  home = 'home',
  room = 'room',
  notifications = 'notifications',
}
