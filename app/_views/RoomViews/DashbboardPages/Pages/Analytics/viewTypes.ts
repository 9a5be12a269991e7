/** The two ways to count views, with their phrases. */
export const VIEW_TYPES = { overall: 'overall', unique: 'unique' } as const;
