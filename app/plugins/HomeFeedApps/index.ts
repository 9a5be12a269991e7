export { HomeFeedApps } from './HomeFeedApps';
