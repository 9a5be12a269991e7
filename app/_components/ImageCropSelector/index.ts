export { ImageCropSelector } from './ImageCropSelector';
