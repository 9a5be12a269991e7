/** The two ways of counting, with their names. */
export const VIEW_TYPES = { overall: 'overall', unique: 'unique' } as const;
