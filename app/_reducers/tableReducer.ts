/** An action as outside scripts send it, with the fields that its slice reads. */
type SentAction<Fields> = { type: string } & Partial<Fields>;

/** A slice as a table: what each type of action makes of it. All other types leave it as it is. */
export function tableReducer<State, Fields = object>(
  initialState: State,
  steps: Record<string, (state: State, action: Fields) => State>,
) {
  return (state: State = initialState, action: SentAction<Fields>): State => {
    const step = Object.hasOwn(steps, action.type) ? steps[action.type] : undefined;
    return step ? step(state, action as Fields) : state;
  };
}
