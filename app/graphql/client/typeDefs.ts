/** What documents may ask of the client itself, beyond the schema of the server. */
export const typeDefs = `
  """Answers a field from a REST route; "{args.name}" in the path is the field's argument."""
  directive @rest(type: String!, path: String!, method: String) on FIELD

  type NetworkError {
    message: String
  }

  extend type Query {
    getErrors: [NetworkError]
  }
`;
