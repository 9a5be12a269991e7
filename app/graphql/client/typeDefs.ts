/** Extends the server's schema with what the client resolves itself. */
export const typeDefs = `
  """Resolves a field with a REST route; "{args.name}" in the path is the field's argument."""
  directive @rest(type: String!, path: String!, method: String) on FIELD

  type NetworkError {
    message: String
  }

  extend type Query {
    getErrors: [NetworkError]
  }
`;
