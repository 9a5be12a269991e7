export { JoinForm as default } from './JoinForm';
