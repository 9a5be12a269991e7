import { mergeRooms } from 'app/_components/RoomCreator/Utils/mergeRooms';
import { cleanStateForSaving, roomInfoTemplater } from 'app/_components/RoomCreator/Utils/RoomCreatorHelper';
import type { RoomCreatorState } from 'app/_components/RoomCreator/Utils/roomRecord';
import { errorMsg } from 'app/_helpers/errorMsg';
import { phrase } from 'app/_helpers/phrase';
import { checkedRequest } from 'app/_helpers/request';
import { goTo } from 'app/_helpers/router/goTo';
import { WITHOUT_PROMPT } from 'app/_helpers/router/leaveBlockers';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { publishedAppSettings } from 'app/_helpers/zelto';
import type { LegacyAction } from 'app/_reducers/actions';
import type { Thunk } from 'app/_reducers/reducers';
import type { RoomInfo } from 'app/_reducers/roomCreatorReducer';
import type { PremadeRoomType } from 'app/types/appSettings';
import { requestForms } from './formBuilderActions';
import { confirmOverwrite, openGenericModal } from './modalActions';

interface Visit {
  /** 0 or NaN for a new room. */
  roomId: number;
  isAppAdmin: boolean;
  /** The menu category in which the member started. */
  fromCategory: string;
  /** The step to open first. */
  page: number;
}

let latestVisit = 0;

/** Starts the wizard. Responses for an earlier visit are ignored. */
export const setUpRoomCreator =
  ({ roomId, isAppAdmin, fromCategory, page }: Visit): Thunk<Promise<void>> =>
  async (dispatch) => {
    latestVisit += 1;
    const visit = latestVisit;
    dispatch({ type: 'ROOMCREATOR__SETUP' });
    await dispatch(loadForms());
    if (visit !== latestVisit) return;
    if (!roomId) {
      dispatch(newRoom(fromCategory));
      return;
    }
    if (page > 1) dispatch({ type: 'ROOMCREATOR__OVERRIDE_PAGE', updates: { pageOverride: page } });
    const room = await getRoomInfo(roomId);
    if (visit === latestVisit) dispatch(editRoom(room, isAppAdmin));
  };

/** Called when the member leaves, so that a pending response doesn't navigate back. */
export const leaveRoomCreator = () => {
  latestVisit += 1;
};

const loadForms = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().forms.forms.length > 0) return;
  try {
    const { forms } = await requestForms('?from_room_creator=form_override');
    // Without `cachedTime`, so that the form builder loads its own list.
    dispatch({ type: 'FORMS__FORMS_RECEIVED', updates: { forms } });
  } catch (error) {
    errorMsg(error);
  }
};

async function getRoomInfo(roomId: number): Promise<RoomInfo | Error> {
  try {
    const answer = await checkedRequest<{ loops?: RoomInfo[] }>(roomPath(roomId));
    const room = answer?.loops?.[0];
    return room?.loop_id ? room : new Error(phrase('encountered_error'));
  } catch (error) {
    return error as Error;
  }
}

const roomPath = (roomId: number) => `/loops/${roomId}.json`;

/** Opens the editor for members who may edit the room. Everybody else starts a new room. */
const editRoom =
  (room: RoomInfo | Error, isAppAdmin: boolean): Thunk =>
  (dispatch) => {
    if (room instanceof Error) {
      // Saving an empty editor would create a new room.
      if (isAppAdmin) {
        dispatch({ type: 'ROOMCREATOR__FAILED', updates: { loading: false, failure: room.message } });
        return;
      }
      errorMsg(room);
    } else if (room.is_admin || isAppAdmin) {
      dispatch({
        type: 'ROOMCREATOR__EDIT',
        updates: { currentView: 'edit_room', roomInfo: room, loading: false },
      });
      return;
    }
    dispatch(newRoom());
  };

/** Offers the templates for a new room. */
const newRoom =
  (fromCategoryName = ''): Thunk =>
  (dispatch) => {
    dispatch({
      type: 'ROOMCREATOR__NEW',
      updates: { currentView: 'main', fromCategoryName, roomInfo: {} },
    });
    const { room_creation } = publishedAppSettings();
    const templates = room_creation?.room_premade_options ?? [];
    dispatch({ type: 'ROOMCREATOR__RECEIVED_TEMPLATES', updates: { templates, loading: false } });
  };

/** Folders need forms. Without any, the member stays on the list of templates. */
export const createRoomFromTemplate =
  (template: PremadeRoomType): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(loadForms());
    const { userSettings, forms, roomCreator } = getState();
    if (forms.forms.length === 0 || roomCreator.currentView !== 'main') return;
    const roomInfo = roomInfoTemplater(template, userSettings, forms);
    dispatch({ type: 'ROOMCREATOR__CREATEFROMTEMPLATE', updates: { currentView: 'new_room', roomInfo } });
  };

/** Saves the wizard's values, merged with what others have changed in the room since it was `opened`. */
export const saveRoom =
  (room: RoomCreatorState, opened: RoomInfo): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().roomCreator.loading) return;
    errorMsg();
    if (!room.loop_id) return dispatch(createOrUpdateRoom(cleanStateForSaving(opened, room)));
    const visit = latestVisit;
    dispatch(setSaving(true));
    const stored = await getRoomInfo(room.loop_id);
    if (visit !== latestVisit) return;
    if (stored instanceof Error) {
      errorMsg(stored);
      dispatch(setSaving(false));
      return;
    }
    const { room: merged, replaced } = mergeRooms(opened, room, stored);
    const save = () => dispatch(createOrUpdateRoom(cleanStateForSaving(stored, merged)));
    if (replaced.length === 0) return save();
    dispatch(setSaving(false));
    dispatch(confirmOverwrite('room_changed_meanwhile', replaced, () => void save()));
  };

const setSaving = (loading: boolean): LegacyAction => ({
  type: 'ROOMCREATOR__SAVECHANGES',
  updates: { loading },
});

/** Saves the room and its pictures, then opens it. After an error, the wizard keeps its state. */
export const createOrUpdateRoom =
  ({ loop_id, loop_icon_data, loop_bg_data, ...room }: RoomInfo): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { fromCategoryName: categoryKey } = getState().roomCreator;
    const visit = latestVisit;
    const body = JSON.stringify({ ...room, categoryKey });
    dispatch(setSaving(true));
    let savedId: number | undefined;
    try {
      const answer = await (loop_id
        ? checkedRequest<RoomInfo>(roomPath(loop_id), { method: 'PUT', body })
        : checkedRequest<RoomInfo>('/loops.json', { method: 'POST', body }));
      savedId = answer?.loop_id ?? loop_id;
    } catch (error) {
      errorMsg(error);
      if (visit === latestVisit) dispatch(setSaving(false));
      return;
    }
    // The room exists by now, so saving again would create a second one.
    if (savedId) await uploadPictures(savedId, loop_icon_data, loop_bg_data).catch(errorMsg);
    if (visit === latestVisit) dispatch(cleanup(savedId));
  };

async function uploadPictures(roomId: number, icon?: File | null, banner?: File | null) {
  const form = new FormData();
  if (icon) form.append('loop_icon_file', icon);
  if (banner) form.append('loop_bg_file', banner);
  if (icon || banner) await checkedRequest(roomPath(roomId), { method: 'POST', body: form });
}

/** Asks before a folder is deleted. `follow` is called with a promise for whether the server deleted it. */
export const askFolderDeletion = (
  folderId: number,
  roomId: number,
  follow: (deletion: Promise<boolean>) => Promise<void>,
): Thunk =>
  openGenericModal({
    title: phrase('confirm_folder_delete'),
    body: <div style={{ textAlign: 'center' }}>{phrase('folder_delete_details')}</div>,
    buttonText: phrase('yes'),
    buttonFunc: () => void follow(deleteFolder(folderId, roomId)),
  });

function deleteFolder(folderId: number, roomId: number) {
  errorMsg();
  return checkedRequest(`/loops/${roomId}/folders/${folderId}.json`, { method: 'DELETE' }).then(
    () => true,
    (error: unknown) => {
      errorMsg(error);
      return false;
    },
  );
}

/** Lists the values that are missing before the room can be saved. */
export const showRequiredModal =
  (labels: string[]): Thunk =>
  (dispatch) => {
    if (labels.length === 0) return;
    const items = labels.map((label) => <li key={label}>{label}</li>);
    const body = <ul style={{ textAlign: 'start' }}>{items}</ul>;
    dispatch(openGenericModal({ title: phrase('required_before_saving'), showButton: false, body }));
  };

/** Closes the wizard and opens its room, if there is one. */
export const cleanup =
  (roomId?: number): Thunk =>
  (dispatch) => {
    dispatch({ type: 'ROOMCREATOR__CLEANUP' });
    goTo(roomId ? pathTo(routes.room, { roomId }) : routes.home, { state: WITHOUT_PROMPT });
  };
