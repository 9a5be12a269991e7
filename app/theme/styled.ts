/** The factory of every styled element; each receives the theme. */
export { default } from '@emotion/styled';
