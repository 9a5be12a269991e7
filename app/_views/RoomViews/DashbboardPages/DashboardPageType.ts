/** Every page that `Base` frames; all but the last are pages of a room and values of the address's `page`. */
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
