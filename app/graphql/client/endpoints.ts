/** The REST endpoints of the tenant's server: where their paths begin, and which member of an answer is the data. */
export const restEndpoints = { base: { basePath: '', responseDataPath: '' } };
