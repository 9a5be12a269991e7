export { EditImagesButtons } from './EditImagesButtons';
