/** Creates a reducer in which each action type sets one field of the state. */
export function fieldReducer<State extends object, Type extends number>(fields: Record<Type, keyof State>) {
  return (state: State, action: { type: Type } & Partial<State>): State => {
    if (!(action.type in fields)) throw new Error();
    const field = fields[action.type];
    return { ...state, [field]: action[field] };
  };
}
