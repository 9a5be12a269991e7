import { PostContextMode } from '../../PostContext/types';
import { usePostContextState } from '../../PostContext/usePostContextState';
import { ValidationWrapper } from '../../ValidationWrapper';
import type { PostFieldProps } from '../PostFieldProps';
import { MentionAddEditMode } from './MentionAddEditMode';
import { MentionViewMode } from './MentionViewMode';

/** Members and groups that the post names, such as those who a task is for. */
export function Mention(props: PostFieldProps) {
  const { mode } = usePostContextState();
  if (mode === PostContextMode.view) return <MentionViewMode {...props} />;
  return (
    <ValidationWrapper inputName={props.name}>
      <MentionAddEditMode {...props} />
    </ValidationWrapper>
  );
}
