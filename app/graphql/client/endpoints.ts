/**
 * The REST endpoints of the tenant's server: the start of their paths, and the property of the response that holds
 * the data.
 */
export const restEndpoints = { base: { basePath: '', responseDataPath: '' } };
