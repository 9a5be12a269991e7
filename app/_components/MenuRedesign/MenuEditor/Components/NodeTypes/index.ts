export { ButtonNode } from './ButtonNode';
export { CategoryNode } from './CategoryNode';
export { LandingZoneNode } from './LandingZoneNode';
export { LinkNode } from './LinkNode';
