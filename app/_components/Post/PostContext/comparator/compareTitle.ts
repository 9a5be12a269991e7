/*
 * Reports a changed title once the saved one is decoded; a non-string title counts as unchanged.
 */
import { decodeEntities } from 'app/_helpers/decodeEntities';
import type { Comparison } from './checkIfPostIsEdited';

export function hasTitleChanged({ state, saved }: Comparison) {
  const { title } = state.content;
  return typeof title === 'string' && title !== decodeEntities(saved.content?.title);
}
