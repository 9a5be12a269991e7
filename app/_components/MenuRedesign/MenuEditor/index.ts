export { MenuEditor, MenuEditor as default } from './MenuEditor';
