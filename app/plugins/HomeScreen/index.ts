export { HomeScreen } from './HomeScreen';
export { useHomeScreenPlugin } from './useHomeScreenPlugin';
