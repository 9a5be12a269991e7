export { useTrackUserVideoViewTime } from './mutations/useTrackUserVideoViewTime';
