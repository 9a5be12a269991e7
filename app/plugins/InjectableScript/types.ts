/** The services whose scripts can be added to the app. */
export enum InjectableType {
  intercomChat = 'intercomChat',
  facebookPixel = 'facebookPixel',
  googlePixel = 'googlePixel',
  adTaxi = 'adTaxi',
  upscope = 'upscope',
  genericUrl = 'genericUrl',
  /** None is selected yet. */
  wip = 'wip',
}
