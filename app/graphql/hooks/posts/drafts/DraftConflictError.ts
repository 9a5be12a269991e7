/**
 * The draft was changed or published on another device since the member started editing, so it isn't saved over that.
 */
export class DraftConflictError extends Error {
  constructor(/** The names of the changed inputs. */ readonly names: readonly string[]) {
    super('Your draft was changed on another device. What you wrote here is kept in it.');
  }
}
