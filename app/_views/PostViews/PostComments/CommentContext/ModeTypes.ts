/** What the member does with a comment; `add` is answering it. */
export enum ModeTypes {
  view = 'view',
  edit = 'edit',
  add = 'add',
}
