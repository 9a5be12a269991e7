import { CLEAR_REMOTE_TYPING, NOTIFY, REMOTE_TYPING } from 'app/_actions/websocketActions';
import { tableReducer } from './tableReducer';

interface Typer {
  user_id: number;
  typing: true;
}

const initialState = {
  /** The latest live event about a message, unparsed. */
  msg: '' as unknown,
  typers: [] as Typer[],
};

/** The latest event of the legacy chat's socket, and who is typing. */
export default tableReducer<typeof initialState, { msg: unknown; typer: Typer }>(initialState, {
  [NOTIFY]: (state, { msg }) => ({ ...state, msg }),
  [REMOTE_TYPING]: (state, { typer }) =>
    state.typers.some(({ user_id }) => user_id === typer.user_id)
      ? state
      : { ...state, typers: [...state.typers, typer] },
  [CLEAR_REMOTE_TYPING]: (state) => ({ ...state, typers: [] }),
});
