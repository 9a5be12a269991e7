export { RouteDelayedRedirect } from './RouteDelayedRedirect';
export { RouteLeavingGuard } from './RouteLeavingGuard';
export { UserConfirmation } from './UserConfirmation';
