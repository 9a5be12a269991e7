export { default } from './BrandingView';
