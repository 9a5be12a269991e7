/*
 * Checks whether the member administers the post's room, then chooses a panel by the type of post
 * and gives it the responses with their administrator labels. The check and the panel are separate
 * components, so the hooks in `Dashboard` run only for administrators.
 */
import { getOptions } from 'app/_components/Post/fieldTypes/ViewerInput/ViewerInputViewMode/getOptions';
import type { ViewerInputOptions } from 'app/_components/Post/fieldTypes/ViewerInput/viewerInputTypes';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { useLiveResponseStats } from 'app/graphql/hooks/posts/query/useLiveResponseStats';
import { useIsRoomAdmin } from 'app/graphql/hooks/rooms';
import { type ComponentType, useMemo } from 'react';
import { EventDashboard, GroupTaskDashboard, PolicyDashboard, TrainingDashboard } from './kinds';
import type { PanelProps } from './panelSettings';
import { ViewerInputDefaultDashboard } from './ViewerInputDefaultDashboard';

/**
 * Types that aren't listed here fall back to the default panel.
 */
const dashboardMap: Partial<Record<string, ComponentType<PanelProps>>> = {
  task: GroupTaskDashboard,
  policy: PolicyDashboard,
  training: TrainingDashboard,
  event: EventDashboard,
};

interface DashboardProps {
  post: SavedPost;
  options: ViewerInputOptions;
}

/** All responses to the post, for administrators of its room. */
export function ViewerInputDashboard(props: DashboardProps) {
  // A post without a room is checked with the room id 0.
  const isAdmin = useIsRoomAdmin({ roomId: props.post.room?.id ?? 0 });
  return isAdmin && <Dashboard {...props} />;
}

function Dashboard({ post, options }: DashboardProps) {
  // Called for its effect only. The numbers themselves are read by the widgets and the progress
  // bar through their own queries.
  useLiveResponseStats({ postId: post.id });
  // The array keeps its identity while `options` is the same object, so renders caused by new
  // statistics don't rebuild it.
  const shownOptions = useMemo(() => getOptions({ fieldOptions: options, isListLabel: true }), [options]);
  const Panel = dashboardMap[post.type ?? ''] ?? ViewerInputDefaultDashboard;
  return <Panel postId={post.id} options={shownOptions} defaultOption={options.defaultValue ?? 0} />;
}
