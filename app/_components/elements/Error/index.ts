export { Error, ErrorType } from './Error';
