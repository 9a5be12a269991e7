import { PostContextMode } from '../../PostContext/types';
import { usePostContextState } from '../../PostContext/usePostContextState';
import { ValidationWrapper } from '../../ValidationWrapper';
import type { PostFieldProps } from '../PostFieldProps';
import { EventDatetimeAddEditMode } from './EventDatetimeAddEditMode';
import { EventDatetimeViewMode } from './EventDatetimeViewMode';

/** When an event takes place, and when its guests are reminded of it. */
export function EventDatetime(props: PostFieldProps) {
  const { mode } = usePostContextState();
  if (mode === PostContextMode.view) return <EventDatetimeViewMode {...props} />;
  return (
    <ValidationWrapper inputName={props.name}>
      <EventDatetimeAddEditMode {...props} />
    </ValidationWrapper>
  );
}
