/*
 * Lays out the administrators' panel that each kind of post adapts through settings: a header with
 * actions, an optional progress bar, one widget for each response and an optional footer. The
 * component fetches nothing itself, but passes the post's id on to children that do.
 */
import { faBriefcase } from '@fortawesome/free-solid-svg-icons/faBriefcase';
import { Icon } from 'app/_components/Icon';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import { DownloadButton } from './DownloadButton';
import { ManageButton } from './ManageButton';
import { ProgressBar } from './ProgressBar';
import { NO_RESPONSE_OPTION, type PanelProps, type PanelSettings } from './panelSettings';
import { StatusWidget } from './StatusWidget';

/**
 * Created once, so the default keeps its identity between renders.
 */
const DEFAULT_MANAGEMENT = { title: 'Manage Users' };

/** How many members gave each response, with actions for administrators. */
export function ViewerInputDefaultDashboard({
  postId,
  options,
  defaultOption,
  title = 'Admin Panel',
  hideProgress = false,
  progressTextSuffix = 'completed',
  completionResponseFilter = 'completed',
  hideDownloadButton = false,
  hideManageButton = false,
  management = DEFAULT_MANAGEMENT,
  addNoResponseOption = false,
  footerComponent,
  renotifyOption = NO_RESPONSE_OPTION.value,
}: PanelProps & PanelSettings) {
  // The extra option goes into a new array, leaving the caller's untouched, and reaches both the
  // widgets and the manage dialog. `renotifyOption` defaults to the value of this same option, so
  // with the defaults the menu offers to notify members again only if the option is among those
  // shown.
  const shownOptions = addNoResponseOption ? [...options, NO_RESPONSE_OPTION] : options;
  return (
    <StyledPanel aria-label={title}>
      <StyledHeader>
        <Icon icon={faBriefcase} />
        <StyledTitle>{title}</StyledTitle>
        {!hideManageButton && (
          <ManageButton options={shownOptions} {...{ defaultOption, postId, management }} />
        )}
        {!hideDownloadButton && <DownloadButton postId={postId} />}
      </StyledHeader>
      {!hideProgress && <ProgressBar {...{ postId, progressTextSuffix, completionResponseFilter }} />}
      <StyledWidgets>
        {shownOptions.map((option) => (
          <StatusWidget key={option.value} {...{ option, postId, renotifyOption }} />
        ))}
      </StyledWidgets>
      {footerComponent}
    </StyledPanel>
  );
}

const StyledPanel = styled.section`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
  padding: 0 0.5rem 0.5rem;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
`;

/**
 * The negative side margins cancel the panel's padding of 0.5rem, so the header reaches the
 * border. The bottom margin halves the gap below it, from 0.5rem to 0.25rem.
 */
const StyledHeader = styled.header`
  display: flex;
  align-items: center;
  margin: 0 -0.5rem -0.25rem;
`;

/**
 * The title takes up the free width, which pushes the action icons to the right edge.
 */
const StyledTitle = styled(T5)`
  flex: 1;
`;

const StyledWidgets = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0.5rem;
`;
