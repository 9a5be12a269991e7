export { getSVGData } from './getSVGData';
export { Icon } from './Icon';
