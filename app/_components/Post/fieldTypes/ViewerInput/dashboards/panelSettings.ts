import type { ReactNode } from 'react';
import type { Answer, AnswerOption } from '../viewerInputTypes';

/** Stands for those who haven't answered. The server gives the label as their answer. */
export const NO_RESPONSE_OPTION = { value: 'no_response', label: 'No Response' };

/** Which post a panel is about, and which answers it counts. */
export interface PanelProps {
  postId: number;
  options: readonly AnswerOption[];
  /** Counts as the answer of those who gave none. */
  defaultOption: Answer;
}

/** What the dialog offers in which an administrator changes answers. */
export interface Management {
  title: string;
  /** Of its search field. */
  placeholder?: string;
  addCheckIn?: boolean;
  /** The answer of those whose check-in is taken back. */
  checkInReverseStatus?: string;
  addDisabledFilter?: boolean;
}

/** What differs from one kind of post to another. */
export interface PanelSettings {
  title?: string;
  hideProgress?: boolean;
  progressTextSuffix?: string;
  /** The answer of those who are through. */
  completionResponseFilter?: Answer;
  hideDownloadButton?: boolean;
  hideManageButton?: boolean;
  management?: Management;
  addNoResponseOption?: boolean;
  footerComponent?: ReactNode;
  /** Whoever answered this can be notified again. */
  renotifyOption?: Answer;
}
