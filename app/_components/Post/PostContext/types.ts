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

/** A post as the server returns it, or the part that a list has loaded. */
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

/** The initial content of a new post. With an id, it is an existing draft. */
export type PreFilledPost = Partial<SavedPost>;

/** The edited parts of the content. Each key replaces the saved value. */
export interface PostContent {
  title?: string | null;
  /** By field name. */
  form?: Record<string, { value?: unknown }>;
  attachments?: readonly FileItem[];
  /** Null removes the cover. */
  coverAttachmentId?: number | null;
  /** The ids of the mentioned members. */
  mentions?: string | readonly (string | number)[];
  tags?: string | readonly string[];
}

/** The member's edits of the saved post. */
export interface EditorState {
  /** The draft or post that is being edited. */
  postId: number | null;
  roomId: number | null;
  folderId: number | null;
  formId: number | null;
  content: PostContent;
  /** The form's default values, which don't count as input. */
  defaults?: PostContent['form'];
  recipientUserIds?: readonly number[];
  recipientEmails?: readonly string[];
  /**
   * The post that the edits are based on; null for a new one. It has the older version of a text with a conflict until
   * the member has chosen a version.
   */
  base?: SavedPost | null;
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
  changeState = 13,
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
  /** For changes from several sources: each one starts from the result of the previous one. */
  | { type: PostContextActionType.changeContent; change: (content: PostContent) => PostContent }
  /** For changes that don't come from the member, such as a newer record of the post. */
  | { type: PostContextActionType.changeState; change: (state: EditorState) => EditorState };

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

/** Describes who will be notified of a new post in the selected room. */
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

/** The error of a field, by field name or "title". */
export interface ValidationError {
  inputName: string;
  message?: string;
}
