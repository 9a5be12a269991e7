/** One of the field's answers; those of a check box travel as numbers and stand in the form as texts. */
export type Answer = number | string;

/** What the form says of the field. */
export interface ViewerInputOptions {
  /** radio or checkbox */
  type?: string;
  values?: Answer[];
  /** What members read for each of the values. */
  label?: string[];
  /** What administrators read. */
  list_label?: string[];
  /** Counts as the answer of those who gave none. */
  defaultValue?: Answer;
  /** The field of the same form that lists who may answer. */
  onlyEditable?: string;
  /** Authors may limit the number of attendees; this is what they are asked. */
  max_response_label?: string;
  /** Authors may have answers approved. */
  require_approval?: boolean;
  require_approval_label?: string;
}

/** What the field holds: the author's settings, and what the server adds for the member who reads the post. */
export interface ViewerInputValue {
  max_responses?: Answer | null;
  require_approval?: boolean;
  /** The reader's own answer. */
  viewer_input?: Answer;
  total_attending?: number;
}

export interface AnswerOption {
  value: Answer;
  label: string;
}

export const isSameAnswer = (one: Answer | undefined, other: Answer | undefined) =>
  String(one) === String(other);
