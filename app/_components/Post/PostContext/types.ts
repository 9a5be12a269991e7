import { NotifyPolicy } from '__generated__/globalTypes';
import type { PostDetailsFieldsFragment } from '__generated__/operations';
import type { FileItem } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';

export enum PostContextMode {
  add = 'add',
  edit = 'edit',
  view = 'view',
}

type Details = PostDetailsFieldsFragment;
type Known<Thing extends { id: number } | null> = Partial<NonNullable<Thing>> & { id: number };

/** A post as the server has it, or what a list showed of it while the rest loads. */
export interface SavedPost
  extends Partial<
    Omit<Details, 'content' | 'room' | 'folder' | 'form' | 'user' | 'privatePostRecipients' | '__typename'>
  > {
  id: number;
  content?: Partial<Details['content']>;
  room?: Known<Details['room']> | null;
  folder?: Known<Details['folder']> | null;
  form?: Known<Details['form']> | null;
  user?: Known<Details['user']>;
  privatePostRecipients?: Known<Details['user'] & { email?: string | null; alias?: string | null }>[];
}

/** What a new post starts with. With an id it is a draft that is taken up again. */
export type PreFilledPost = Partial<SavedPost>;

/** What the member has changed of the content: only these keys, each whole. */
export interface PostContent {
  title?: string | null;
  /** By field name. */
  form?: Record<string, { value?: unknown }>;
  attachments?: readonly FileItem[];
  /** Null takes the cover away. */
  coverAttachmentId?: number | null;
  /** Ids of members. */
  mentions?: string | readonly (string | number)[];
  tags?: string | readonly string[];
}

/** The member's edits over the saved post. */
export interface EditorState {
  /** The draft or post that the edits belong to. */
  postId: number | null;
  roomId: number | null;
  folderId: number | null;
  formId: number | null;
  content: PostContent;
  /** What the form has put into its fields by itself; alone it is no reason to keep the post. */
  defaults?: PostContent['form'];
  recipientUserIds?: readonly number[];
  recipientEmails?: readonly string[];
  /** The member has chosen the room or folder since the last save. */
  isMoved?: boolean;
  /** Whom the member has added or removed since then, by id or e-mail address. */
  changedRecipients?: readonly (number | string)[];
}

export enum PostContextActionType {
  setPostId = 0,
  setRoomId = 1,
  setFolderId = 2,
  setRoomAndFolderIds = 3,
  setFormId = 4,
  setFolderAndFormIds = 5,
  setRecipientUserIds = 6,
  setRecipientEmails = 7,
  updateContent = 8,
  updateForm = 9,
  resetContent = 10,
  resetPostState = 11,
  changeContent = 12,
  changeDestination = 13,
}

type Id = number | null;

export type PostContextAction =
  | { type: PostContextActionType.setPostId; postId: Id }
  | { type: PostContextActionType.setRoomId; roomId: Id }
  | { type: PostContextActionType.setFolderId; folderId: Id }
  | { type: PostContextActionType.setRoomAndFolderIds; roomId: Id; folderId: Id }
  | { type: PostContextActionType.setFormId; formId: Id }
  | { type: PostContextActionType.setFolderAndFormIds; folderId: Id; formId: Id }
  | { type: PostContextActionType.setRecipientUserIds; recipientUserIds: readonly number[] }
  | { type: PostContextActionType.setRecipientEmails; recipientEmails: readonly string[] }
  | { type: PostContextActionType.updateContent; contentUpdates: PostContent }
  | {
      type: PostContextActionType.updateForm;
      formUpdates: NonNullable<PostContent['form']>;
      isDefault?: boolean;
    }
  | { type: PostContextActionType.resetContent }
  | { type: PostContextActionType.resetPostState }
  /** For what several writers share: each change starts from what the others have left. */
  | { type: PostContextActionType.changeContent; change: (content: PostContent) => PostContent }
  /** For what a save or another device has done to the place and the recipients. */
  | { type: PostContextActionType.changeDestination; change: (state: EditorState) => EditorState };

export enum NotificationType {
  notifySubscribedToRoom = 'notifySubscribedToRoom',
  notifySubscribedToPost = 'notifySubscribedToPost',
  notifyRoom = 'notifyRoom',
  doNotNotify = 'doNotNotify',
}

export const notificationTypeMap: Record<NotificationType, NotifyPolicy> = {
  [NotificationType.doNotNotify]: NotifyPolicy.silent,
  [NotificationType.notifyRoom]: NotifyPolicy.allMembers,
  [NotificationType.notifySubscribedToPost]: NotifyPolicy.standard,
  [NotificationType.notifySubscribedToRoom]: NotifyPolicy.standard,
};

/** What the chosen room tells of whom a new post reaches. */
export interface PostNotificationInfo {
  roomName: string;
  totalMembers?: number;
  membersSubscribedToRoom?: number;
  membersSubscribedToPost?: number;
  isRequestRoom?: boolean;
  canRoomNotify?: boolean;
  visibility?: 'private' | 'public';
}

export const defaultPostNotificationInfoState: PostNotificationInfo = {
  roomName: '',
  totalMembers: 0,
  membersSubscribedToRoom: 0,
  membersSubscribedToPost: 0,
  isRequestRoom: false,
  canRoomNotify: true,
  visibility: 'private',
};

/** What is wrong with a field, by its name, or with the "title". */
export interface ValidationError {
  inputName: string;
  message?: string;
}
