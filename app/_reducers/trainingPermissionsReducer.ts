/*
 * Keeps the training list, its groups and the permissions in one state, with a separate loading
 * flag for each of the two lists in listLoading. The table passed to tableReducer maps an action
 * type to a handler that takes the state and the action's fields and returns the next state.
 * Handlers build new objects and arrays and leave the old state untouched, which matters because
 * initialState itself is returned on start and cleanup.
 */
import {
  CLEANUP_TRAINING_PERMISSIONS,
  FILTER_TRAINING_PERMISSIONS,
  GET_TRAINING_PERMISSIONS,
  START_TRAINING_PERMISSIONS,
  START_TRAINING_PERMISSIONS_ADD,
  TRAINING_LIST_ERROR,
  TRAINING_LIST_INFO,
  TRAINING_PERMISSION_REMOVE,
  TRAINING_PERMISSIONS_ADD,
  TRAINING_PERMISSIONS_ERROR,
  TRAINING_PERMISSIONS_INFO,
} from 'app/_actions/trainingPermissionsActions';
import { tableReducer } from './tableReducer';

interface Permission {
  permission_id: number;
  permission_type: string;
  permission_type_id: number;
  role: string;
  role_id: number;
}

const initialState = {
  loading: false,
  errorMsg: false as unknown,
  permissions: [] as Permission[],
  /** The rooms with training courses. */
  training: [] as object[],
  listLoading: { training: true, permissions: true },
  groups: [] as object[],
  initialLoad: true,
  onFilter: false,
};

interface PermissionFields {
  loading: boolean;
  permissions: Permission[];
  new_permissions: Permission[];
  permission_id: number;
  training: object[];
  groups: object[];
  trainingLoader: boolean;
  permissionsLoader: boolean;
  error: unknown;
}

/** Who may assign and see training. */
export default tableReducer<typeof initialState, PermissionFields>(initialState, {
  [START_TRAINING_PERMISSIONS]: () => initialState,
  [CLEANUP_TRAINING_PERMISSIONS]: () => initialState,
  // Marks only the training list as loading; the permissions already held stay in the state.
  [FILTER_TRAINING_PERMISSIONS]: (state) => ({
    ...state,
    onFilter: true,
    listLoading: { training: true, permissions: false },
  }),
  // Builds on initialState rather than the current state, so permissions, onFilter and errorMsg
  // are reset. Only the loading flag of the permissions is carried over.
  [TRAINING_LIST_INFO]: (state, { training, groups }) => ({
    ...initialState,
    training,
    groups,
    listLoading: { ...state.listLoading, training: false },
    initialLoad: false,
  }),
  [TRAINING_LIST_ERROR]: (state, { error }) => ({
    ...state,
    loading: false,
    listLoading: { ...state.listLoading, training: false },
    errorMsg: error,
  }),
  // Only the truthiness of training and permissions counts here, and the lists themselves stay as
  // they are. An absent field gives false, but an empty array would give true.
  [GET_TRAINING_PERMISSIONS]: (state, { loading, training, permissions }) => ({
    ...state,
    loading,
    listLoading: { training: Boolean(training), permissions: Boolean(permissions) },
  }),
  [TRAINING_PERMISSIONS_INFO]: (state, { permissions, trainingLoader, permissionsLoader }) => ({
    ...state,
    permissions,
    listLoading: { training: trainingLoader, permissions: permissionsLoader },
  }),
  [TRAINING_PERMISSIONS_ERROR]: (_, { error }) => ({ ...initialState, errorMsg: error }),
  [START_TRAINING_PERMISSIONS_ADD]: (state, { permissionsLoader }) => ({
    ...state,
    loading: false,
    listLoading: { training: false, permissions: permissionsLoader },
  }),
  [TRAINING_PERMISSIONS_ADD]: (state, { new_permissions, permissionsLoader }) => ({
    ...state,
    permissions: [...state.permissions, ...new_permissions],
    loading: false,
    listLoading: { training: false, permissions: permissionsLoader },
  }),
  // An id that isn't in the list removes nothing, though the array is still a new one.
  [TRAINING_PERMISSION_REMOVE]: (state, action) => ({
    ...state,
    permissions: state.permissions.filter(({ permission_id }) => permission_id !== action.permission_id),
    loading: false,
  }),
});
