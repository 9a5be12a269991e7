import type { Answer, AnswerOption } from 'app/_components/Post/fieldTypes/ViewerInput/viewerInputTypes';
import type { ReactNode } from 'react';

/** Members without a response. The server uses the label as the value. */
export const NO_RESPONSE_OPTION = { value: 'no_response', label: 'No Response' };

/** The post that a panel belongs to, and the responses that it counts. */
export interface PanelProps {
  postId: number;
  options: readonly AnswerOption[];
  /** The response that counts for members without one. */
  defaultOption: Answer;
}

/** The options of the dialog in which administrators change responses. */
export interface Management {
  title: string;
  /** The placeholder of the search field. */
  placeholder?: string;
  addCheckIn?: boolean;
  /** The response that a member gets when a check-in is undone. */
  checkInReverseStatus?: string;
  addDisabledFilter?: boolean;
}

/** Settings that depend on the type of post. */
export interface PanelSettings {
  title?: string;
  hideProgress?: boolean;
  progressTextSuffix?: string;
  /** The response of members who have completed the post. */
  completionResponseFilter?: Answer;
  hideDownloadButton?: boolean;
  hideManageButton?: boolean;
  management?: Management;
  addNoResponseOption?: boolean;
  footerComponent?: ReactNode;
  /** Members with this response can be notified again. */
  renotifyOption?: Answer;
}
