export { default as App } from './App';
export { default as ClientProvider } from './ClientProvider';
