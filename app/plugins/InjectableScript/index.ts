export { InjectableScript } from './InjectableScript';
