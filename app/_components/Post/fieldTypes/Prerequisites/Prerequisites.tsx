import { PostContextMode } from '../../PostContext/types';
import { usePostContextState } from '../../PostContext/usePostContextState';
import { ValidationWrapper } from '../../ValidationWrapper';
import type { PostFieldProps } from '../PostFieldProps';
import { PrerequisitesAddEditMode } from './PrerequisitesAddEditMode';
import { PrerequisitesViewMode } from './PrerequisitesViewMode';

/** Other posts that a reader has to complete first. */
export function Prerequisites(props: PostFieldProps) {
  const { mode } = usePostContextState();
  if (mode === PostContextMode.view) return <PrerequisitesViewMode {...props} />;
  return (
    <ValidationWrapper inputName={props.name}>
      <PrerequisitesAddEditMode {...props} />
    </ValidationWrapper>
  );
}
