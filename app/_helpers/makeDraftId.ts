/**
 * Names something new until the server has given it an id, so that a save whose response was lost can be repeated
 * without a second copy. It begins with "_", since stored ids are numbers.
 */
export const makeDraftId = () => `_${Math.random().toString(36).slice(2, 11)}`;
