/*
 * Joins the reader's and the author's mode of the response field. For readers, the post's type
 * decides which view is used, and the dashboard for the responses follows below it. The post comes
 * from the context, while the options and the saved value come from the props.
 */
import { inTwoModes } from 'app/_components/Post/fieldTypes/inTwoModes';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { ViewerInputDashboard } from './dashboards';
import { ViewerInputAddEditMode } from './ViewerInputAddEditMode';
import { EventsViewerInputViewMode, ViewerInputViewMode } from './ViewerInputViewMode';
import type { ViewerInputOptions, ViewerInputValue } from './viewerInputTypes';

/** The response field of a post: whether readers attend, have completed a task, or accept a policy. */
export const ViewerInput = inTwoModes(ReadersAnswer, ViewerInputAddEditMode);

function ReadersAnswer(props: PostFieldProps) {
  const { saved } = usePostContextState();
  // The answer and the dashboard both need the saved post, so nothing is shown without one.
  if (!saved) return null;
  const ViewMode = saved.type === 'event' ? EventsViewerInputViewMode : ViewerInputViewMode;
  const options = (props.options ?? {}) as ViewerInputOptions;
  return (
    <>
      <ViewMode
        id={props.id}
        options={options}
        savedValue={(props.savedValue ?? NOTHING) as ViewerInputValue}
        postId={saved.id}
        requirementsMet={saved.requirementsMet ?? false}
        prerequisitesCompleted={saved.prerequisitesCompleted ?? false}
      />
      <ViewerInputDashboard post={saved} options={options} />
    </>
  );
}

/**
 * Defined once, so that a missing value is the same object in each render.
 */
const NOTHING = {};
