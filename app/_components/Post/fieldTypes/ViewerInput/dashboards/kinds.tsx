/*
 * Adapts the default panel to four types of post. Each component spreads the panel's own
 * properties first and then adds fixed settings, so the settings win. The response values given
 * here must match the values in the forms, as text and including case.
 */
import { ATTENDING } from 'app/graphql/hooks/posts/mutations/useSetViewerInput';
import { EventReminders } from './EventReminders';
import type { PanelProps } from './panelSettings';
import { ViewerInputDefaultDashboard } from './ViewerInputDefaultDashboard';

/**
 * No `renotifyOption` is set, so the default applies: attendees without a response can be notified
 * again, from the widget that `addNoResponseOption` adds.
 */
export function EventDashboard(props: PanelProps) {
  return (
    <ViewerInputDefaultDashboard
      {...props}
      title="Admin Event Panel"
      hideProgress
      management={{
        title: 'Manage attendees',
        placeholder: 'Find an attendee',
        addCheckIn: true,
        checkInReverseStatus: ATTENDING,
        addDisabledFilter: true,
      }}
      addNoResponseOption
      footerComponent={<EventReminders />}
    />
  );
}

/**
 * "Completed" replaces the default filter "completed", which differs in case.
 */
export function GroupTaskDashboard(props: PanelProps) {
  return (
    <ViewerInputDefaultDashboard
      {...props}
      title="Completion Tracking"
      completionResponseFilter="Completed"
      progressTextSuffix="Tasks completed"
      management={{ title: 'Manage Assignees', placeholder: 'Find an assignee' }}
      renotifyOption="Not Started"
    />
  );
}

/**
 * The progress bar is hidden, so no completing response is needed. Members whose response is 0 can
 * be notified again.
 */
export function PolicyDashboard(props: PanelProps) {
  return (
    <ViewerInputDefaultDashboard
      {...props}
      title="Policy Admin Panel"
      hideProgress
      hideDownloadButton
      hideManageButton
      renotifyOption={0}
    />
  );
}

/**
 * The response 1 counts as completed, and those still at 0 can be notified again.
 */
export function TrainingDashboard(props: PanelProps) {
  return (
    <ViewerInputDefaultDashboard
      {...props}
      title="Training Admin Panel"
      completionResponseFilter={1}
      hideDownloadButton
      management={{ title: 'Manage Trainees', placeholder: 'Find trainee' }}
      renotifyOption={0}
    />
  );
}
