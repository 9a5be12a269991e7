/** The draft says something else by now than when the member began to change it, so they have to choose. */
export class NewerText extends Error {
  constructor(/** Of the inputs. */ readonly names: readonly string[]) {
    super('Your draft was changed at another device. What you wrote here waits for you in it.');
  }
}
