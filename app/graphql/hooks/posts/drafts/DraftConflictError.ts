/** The draft was changed on another device since the member started editing, so they have to choose a version. */
export class DraftConflictError extends Error {
  constructor(/** The names of the changed inputs. */ readonly names: readonly string[]) {
    super('Your draft was changed on another device. What you wrote here is kept in it.');
  }
}
