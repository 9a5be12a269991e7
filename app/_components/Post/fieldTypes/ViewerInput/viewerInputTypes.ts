/** A possible response. The values of a checkbox are sent as numbers, but the form has them as text. */
export type Answer = number | string;

/** The field's options in the form. */
export interface ViewerInputOptions {
  /** "radio" or "checkbox". */
  type?: string;
  values?: Answer[];
  /** The labels of the values, for members. */
  label?: string[];
  /** The labels for administrators. */
  list_label?: string[];
  /** The response that counts for members without one. */
  defaultValue?: Answer;
  /** The field that lists the members who can respond. */
  onlyEditable?: string;
  /** The label of the setting for the number of attendees. */
  max_response_label?: string;
  /** Whether authors can require approval of responses. */
  require_approval?: boolean;
  require_approval_label?: string;
}

/** The field's value: the author's settings, and what the server adds for the reader. */
export interface ViewerInputValue {
  max_responses?: Answer | null;
  require_approval?: boolean;
  /** The reader's own response. */
  viewer_input?: Answer;
  total_attending?: number;
}

export interface AnswerOption {
  value: Answer;
  label: string;
}

export const isSameAnswer = (one: Answer | undefined, other: Answer | undefined) =>
  String(one) === String(other);
