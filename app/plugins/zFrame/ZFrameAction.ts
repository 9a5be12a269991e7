/** Actions that an embedded page can request from the app. */
export enum ZFrameAction {
  headerUpdate = 'headerUpdate',
  changeUrl = 'changeUrl',
  heightChange = 'heightChange',
  changeHash = 'changeHash',
  getDeviceInfo = 'getDeviceInfo',
  inAppBrowserOpen = 'cordova.InAppBrowser.open',
  sendPrivateMessage = 'privateMessages.loadInMember',
  openModalPost = 'openModalPost',
  triggerTrainingComplete = 'triggerTrainingComplete',
  openSystemFile = 'openSystemFile',
}
