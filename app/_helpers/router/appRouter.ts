import type { DataRouter } from 'react-router';

/** The current router, for code outside React components. Undefined until the root has created it. */
export const appRouter: { current?: Pick<DataRouter, 'navigate' | 'state' | 'subscribe'> } = {};
