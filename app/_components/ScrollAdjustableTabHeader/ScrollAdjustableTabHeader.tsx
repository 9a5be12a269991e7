/*
 * Stacks a header above a scrolling panel and connects both to the scroll context. The panel hands
 * its element and its scroll events to the context, where lists read the position to fetch further
 * pages. In the other direction, the reload function that a list registers reaches `PullToRefresh`
 * through the context. `sizePanelBelowHeader` runs as the header's ref and finds the panel by its
 * mark, so the mark must stay on the scrolling element.
 */
import { css } from '@emotion/react';
import { RouteTab, TabContextProvider, Tabs } from 'app/_components/Tabs';
import { MARGIN_BELOW } from 'app/_helpers/scrollPane';
import styled from 'app/theme/styled';
import type { MouseEvent, ReactNode } from 'react';
import { PullToRefresh } from './PullToRefresh';
import { panelMark } from './panelOf';
import { useScrollContext } from './ScrollContext';
import { ScrollTabPanel } from './ScrollTabPanel';
import { sizePanelBelowHeader } from './sizePanelBelowHeader';

export interface TabDefinition {
  /**
   * The React key of both the tab and its panel, so it has to be unique. Selection goes by the
   * tab's index instead.
   */
  id: string;
  label: ReactNode;
  /** The panel's content while the tab is selected. */
  component: ReactNode;
  /** Keeps the panel mounted while other tabs are selected. */
  isKept?: boolean;
  /** A count beside the label. 0 and '' aren't shown. */
  badgeText?: string | number;
  disabled?: boolean;
  /** The path that the tab opens. */
  route?: string;
  /**
   * Runs before the layout's `onTabChange`.
   */
  onClick?: (event: MouseEvent<HTMLElement>) => void;
}

export interface ScrollAdjustableTabHeaderProps {
  /** Without tabs, the panel shows `contentComponent`. */
  tabs?: readonly TabDefinition[];
  headerComponent?: ReactNode;
  /**
   * An index into `tabs`, not an id.
   */
  defaultSelected?: number;
  /** A dark header. */
  secondary?: boolean;
  /** A flat header. */
  tertiary?: boolean;
  /**
   * Ignored when `tabs` is given, even if that is an empty array.
   */
  contentComponent?: ReactNode;
  onTabChange?: (id: string) => void;
}

/** The layout of list and settings pages: a header with tabs above a scrolling panel. */
export function ScrollAdjustableTabHeader({
  tabs,
  headerComponent,
  defaultSelected = 0,
  secondary = false,
  tertiary = false,
  contentComponent,
  onTabChange,
}: ScrollAdjustableTabHeaderProps) {
  const { reload, setIsScrolling, panelRef } = useScrollContext();
  return (
    <StyledShell secondary={secondary}>
      <TabContextProvider defaultSelected={defaultSelected}>
        <StyledHeader ref={sizePanelBelowHeader} secondary={secondary} tertiary={tertiary}>
          {headerComponent}
          {tabs && (
            <Tabs variant="fullWidth" textColor={secondary ? 'secondary' : 'primary'}>
              {tabs.map(({ id, label, badgeText, disabled, route, onClick }) => (
                <RouteTab
                  key={id}
                  {...{ id, label, badgeText, disabled, route }}
                  onClick={(event) => {
                    onClick?.(event);
                    onTabChange?.(id);
                  }}
                />
              ))}
            </Tabs>
          )}
        </StyledHeader>
        <PullToRefresh reload={reload}>
          <StyledPanel
            ref={panelRef}
            onScroll={setIsScrolling}
            secondary={secondary}
            tertiary={tertiary}
            {...panelMark}
          >
            {tabs
              ? tabs.map(({ id, component, isKept }, index) => (
                  <ScrollTabPanel key={id} value={index} isKept={isKept}>
                    {component}
                  </ScrollTabPanel>
                ))
              : contentComponent}
          </StyledPanel>
        </PullToRefresh>
      </TabContextProvider>
    </StyledShell>
  );
}

interface Look {
  secondary: boolean;
  tertiary: boolean;
}

/**
 * Keeps the two flags from reaching the `div`, where React would warn about boolean values for
 * unknown attributes.
 */
const ownProps = { shouldForwardProp: (name: string) => name !== 'secondary' && name !== 'tertiary' };

/**
 * The full height needs a parent with a definite height. Otherwise the panel grows with its rows
 * and an outer element has to scroll.
 */
const StyledShell = styled('div', ownProps)<Pick<Look, 'secondary'>>`
  display: flex;
  flex-direction: column;
  height: 100%;
  /* With hidden overflow, the focus could still scroll the hidden part into view and the header out of it. */
  overflow: clip;
  color: ${({ theme, secondary }) => (secondary ? theme.color.white : theme.color.neutral[600])};
`;

/**
 * `tertiary` wins if both flags are set. The stacking order keeps the shadow above the panel that
 * follows.
 */
const StyledHeader = styled('div', ownProps)<Look>`
  position: relative;
  z-index: 10;
  flex: none;
  ${({ theme: { color, shadow }, secondary, tertiary }) => {
    if (tertiary) return css({ background: color.white });
    if (secondary) return css({ background: color.neutral[600], boxShadow: shadow.dark });
    return css({ background: color.neutral[50], boxShadow: shadow.light });
  }}
`;

/**
 * The height applies until `sizePanelBelowHeader` sets an inline one. Containing the overscroll
 * keeps a scroll that reaches the panel's end from moving the page around it.
 */
const StyledPanel = styled('div', ownProps)<Look>`
  box-sizing: border-box;
  height: 100%;
  /* The page's color. With an opaque background, the browser scrolls without repainting. */
  background: ${({ theme, secondary, tertiary }) =>
    secondary || tertiary ? 'none' : theme.color.neutral[50]};
  overflow: hidden auto;
  overscroll-behavior-y: contain;
  scroll-padding-bottom: ${MARGIN_BELOW}px;
`;
