export { useZFrame } from './useZFrame';
export { ZFrameAction } from './ZFrameAction';
