/** The type of a row's item. Determines its icon if there is no image. */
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
