/*
 * Holds the state for creating or editing a room: the view, the room's data, the templates and a
 * failure text. Setup and cleanup restore the initial state. The other listed actions all merge
 * their `updates`, so the sender decides what changes, and their different names make no
 * difference to the result.
 */
import type { PremadeRoomType } from 'app/types/appSettings';
import type { LegacyAction } from './actions';

/** A room from the server or from a template, with the pictures chosen for it. */
export interface RoomInfo {
  /** Missing or 0 until the room exists. */
  loop_id?: number;
  is_admin?: boolean | number;
  loop_icon_data?: File | null;
  loop_bg_data?: File | null;
  /**
   * Lets a room carry further fields. Their type is unknown, so code must check a value before
   * using it.
   */
  [key: string]: unknown;
}

export interface RoomCreatorState {
  loading: boolean;
  templates: PremadeRoomType[];
  currentView: 'main' | 'new_room' | 'edit_room';
  roomInfo: RoomInfo;
  fromCategoryName: string | null;
  pageOverride: number | null;
  /** The error that kept the room from loading. */
  failure: string | null;
  // Only external scripts read these.
  currentTemplateInfo: object;
  customizeFromFolderID: number | string | null;
  suspendedState: boolean;
}

/**
 * Checking `type` tells the two variants apart; only the second has `updates`.
 */
export type RoomCreatorAction =
  | { type: 'ROOMCREATOR__SETUP' | 'ROOMCREATOR__CLEANUP' }
  | {
      type:
        | 'ROOMCREATOR__OVERRIDE_PAGE'
        | 'ROOMCREATOR__EDIT'
        | 'ROOMCREATOR__NEW'
        | 'ROOMCREATOR__RECEIVED_TEMPLATES'
        | 'ROOMCREATOR__CREATEFROMTEMPLATE'
        | 'ROOMCREATOR__SAVECHANGES'
        | 'ROOMCREATOR__FAILED'
        | 'ROOMCREATOR__SWITCH_VIEW'
        | 'ROOMCREATOR__SUSPEND'
        | 'ROOMCREATOR__UPDATEINFO_NEWFORM';
      updates: Partial<RoomCreatorState>;
    };

/**
 * `loading` starts as true, so after a setup it stays on until some `updates` turn it off.
 */
const initialState: RoomCreatorState = {
  loading: true,
  templates: [],
  currentView: 'main',
  roomInfo: {},
  fromCategoryName: null,
  pageOverride: null,
  failure: null,
  currentTemplateInfo: {},
  customizeFromFolderID: null,
  suspendedState: false,
};

export function roomCreatorReducer(state = initialState, action: LegacyAction): RoomCreatorState {
  switch (action.type) {
    case 'ROOMCREATOR__SETUP':
    case 'ROOMCREATOR__CLEANUP':
      return initialState;
    case 'ROOMCREATOR__OVERRIDE_PAGE':
    case 'ROOMCREATOR__EDIT':
    case 'ROOMCREATOR__NEW':
    case 'ROOMCREATOR__RECEIVED_TEMPLATES':
    case 'ROOMCREATOR__CREATEFROMTEMPLATE':
    case 'ROOMCREATOR__SAVECHANGES':
    case 'ROOMCREATOR__FAILED':
    case 'ROOMCREATOR__SWITCH_VIEW':
    case 'ROOMCREATOR__SUSPEND':
    case 'ROOMCREATOR__UPDATEINFO_NEWFORM':
      // The merge is shallow. Updates of `{ roomInfo: { loop_id: 5 } }` replace the whole
      // `roomInfo`, so its other fields, such as chosen pictures, are lost unless the sender
      // copies them in.
      return { ...state, ...action.updates };
    default:
      return state;
  }
}
