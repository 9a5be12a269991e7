/*
 * Shares the state of a profile among its parts: the loaded member, the view or edit mode, and the
 * unsaved changes. Components read it with useProfileContext and send edits to dispatch, which
 * runs the reducer on the newest state. The changes are kept apart from the saved member, so a
 * field that is missing from them is unchanged.
 */
import { bareRecord } from 'app/_helpers/bareRecord';
import { useNewestState } from 'app/_helpers/hooks/useNewestState';
import { toInteger } from 'app/_helpers/toInteger';
import { type MemberProfile, useMemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import type { DrawerContextValue } from 'app/navigation/DrawerContext';
import { type ComponentType, createContext, type ReactNode, useCallback, useContext, useState } from 'react';

export enum ModeType {
  view = 'view',
  edit = 'edit',
}

export enum ProfileContextActionType {
  setFirstName = 0,
  setLastName = 1,
  setCustomFormFiled = 2,
  resetState = 3,
}

/** Changes since the last save. */
export interface ProfileEditState {
  /**
   * Undefined means not edited, which differs from an empty string left by a member who cleared
   * the input.
   */
  firstName?: string;
  lastName?: string;
  /** By field name, in the format of the field's editor. */
  customFormFields?: Record<string, unknown>;
}

export type ProfileAction =
  | { type: ProfileContextActionType.setFirstName; firstName: string }
  | { type: ProfileContextActionType.setLastName; lastName: string }
  | { type: ProfileContextActionType.setCustomFormFiled; customFormFieldUpdates: Record<string, unknown> }
  | { type: ProfileContextActionType.resetState };

/**
 * Shared by the initial state and every reset, so it must not be mutated. The reducer returns new
 * objects for that reason.
 */
const UNCHANGED: ProfileEditState = {};

export function reducer(state: ProfileEditState, action: ProfileAction): ProfileEditState {
  switch (action.type) {
    case ProfileContextActionType.setFirstName:
      return { ...state, firstName: action.firstName };
    case ProfileContextActionType.setLastName:
      return { ...state, lastName: action.lastName };
    case ProfileContextActionType.setCustomFormFiled:
      // An update holds just the fields that changed, so the earlier edits have to go in with it.
      // They are undefined until the first custom field is edited.
      return {
        ...state,
        customFormFields: bareRecord(state.customFormFields, action.customFormFieldUpdates),
      };
    case ProfileContextActionType.resetState:
      return UNCHANGED;
    default:
      throw new Error('Unknown action of the profile editor');
  }
}

interface ProfilePageProps {
  userId: number | string;
  /** Undefined if the profile is in a dialog. */
  toggleRightDrawer?: DrawerContextValue['toggleRightDrawer'];
}

interface ProfileContextValue extends Pick<ProfilePageProps, 'toggleRightDrawer'> {
  loading: boolean;
  error?: Error;
  user?: MemberProfile;
  mode: ModeType;
  setMode: (mode: ModeType) => void;
  state: ProfileEditState;
  /** The current changes, for saving them. */
  getState: () => ProfileEditState;
  dispatch: (action: ProfileAction) => void;
  /** Whether the signed-in member can edit this profile. */
  allowEdit: boolean;
}

const ProfileContext = createContext<ProfileContextValue | null>(null);

/** The member whose profile is shown, and the unsaved changes to it. */
export function useProfileContext() {
  // The context defaults to null, so a component outside the provider fails here with a clear
  // message and not later on a missing value.
  const profile = useContext(ProfileContext);
  if (!profile) throw new Error('useProfileContext needs the ProfileContextProvider');
  return profile;
}

export function ProfileContextProvider({
  userId,
  toggleRightDrawer,
  children,
}: ProfilePageProps & { children: ReactNode }) {
  // The id may be a string, and the strict comparison with viewer.id below needs a number.
  const id = toInteger(userId);
  const { loading, error, data: user } = useMemberProfile(id);
  const { data: viewer } = useUser();
  // False until the viewer is loaded. After that, any admin level but 'none' is enough, and other
  // members can edit only themselves.
  const allowEdit = viewer !== undefined && (viewer.adminLevel !== 'none' || viewer.id === id);

  const [mode, setMode] = useState(ModeType.view);
  // Rendering uses state, while getState lets a callback read the newest changes even if it was
  // created in an earlier render.
  const { state, change, read: getState } = useNewestState(() => UNCHANGED);
  // The reducer gets the previous state from change and not from this render, so two edits in a
  // row build on each other.
  const dispatch = useCallback(
    (action: ProfileAction) => change((previous) => reducer(previous, action)),
    [change],
  );
  return (
    <ProfileContext
      value={{
        loading,
        error,
        user,
        mode,
        setMode,
        state,
        getState,
        dispatch,
        toggleRightDrawer,
        allowEdit,
      }}
    >
      {children}
    </ProfileContext>
  );
}

/** Provides the state of a profile page. It resets for another member. */
export function withProfileContextProvider(Component: ComponentType<ProfilePageProps>) {
  return function WithProfile(props: ProfilePageProps) {
    const { userId, toggleRightDrawer } = props;
    // The key is the integer, so "7" and 7 count as the same member. Another id remounts the
    // provider and the page, which drops unsaved changes and goes back to view mode.
    return (
      <ProfileContextProvider key={toInteger(userId)} userId={userId} toggleRightDrawer={toggleRightDrawer}>
        <Component {...props} />
      </ProfileContextProvider>
    );
  };
}
