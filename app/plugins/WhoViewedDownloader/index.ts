export { WhoViewedDownloader } from './WhoViewedDownloader';
