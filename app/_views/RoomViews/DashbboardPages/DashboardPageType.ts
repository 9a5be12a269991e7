/** The pages that use `Base`. All but the last are pages of a room, and values of the `page` query parameter. */
export enum DashboardPageType {
  details = 'details',
  analytics = 'analytics',
  events = 'events',
  helpdesk = 'helpdesk',
  policy = 'policy',
  tasks = 'tasks',
  training = 'training',
  appAnalytics = 'appAnalytics',
}
