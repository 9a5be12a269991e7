/** What a row's cover stands for when there is no picture. */
export enum CoverType {
  discussion = 'discussion',
  training = 'training',
  task = 'task',
  ticketing = 'ticketing',
  helpdesk = 'helpdesk',
  event = 'event',
  policy = 'policy',
  realestate = 'realestate',
  room = 'room',
  post = 'post',
  search = 'search',
}
