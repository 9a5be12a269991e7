export { Button } from './NewButton';
