export { type Credentials, useLogin } from './useLogin';
