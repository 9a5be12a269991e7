import type { DataRouter } from 'react-router';

/** The running router, for what stands outside the page's components; empty before the root has made one. */
export const appRouter: { current?: Pick<DataRouter, 'navigate' | 'state' | 'subscribe'> } = {};
