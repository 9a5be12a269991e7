/** An action that may come from an external script, so any field can be missing. */
type SentAction<Fields> = { type: string } & Partial<Fields>;

/** Creates a reducer from a table with one function for each action type. Other types leave the state unchanged. */
export function tableReducer<State, Fields = object>(
  initialState: State,
  steps: Record<string, (state: State, action: Fields) => State>,
) {
  return (state: State = initialState, action: SentAction<Fields>): State => {
    const step = Object.hasOwn(steps, action.type) ? steps[action.type] : undefined;
    return step ? step(state, action as Fields) : state;
  };
}
