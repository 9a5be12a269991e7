/**
 * Creates a temporary id for something that isn't stored yet. If the response to a save is lost, the server
 * recognizes it when the save is repeated. It begins with "_", since stored ids are numbers.
 */
export const makeDraftId = () => `_${Math.random().toString(36).slice(2, 11)}`;
