export { ComingPage as default } from 'app/navigation/ComingPage';
