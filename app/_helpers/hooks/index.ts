export { useDebounce } from './useDebounce';
export { useIdle } from './useIdle';
export { useInterval } from './useInterval';
export { useMedia } from './useMedia';
export { useMobileDesktopMedia } from './useMobileDesktopMedia';
export { usePrevious } from './usePrevious';
