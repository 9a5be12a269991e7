/*
 * Renders two sets of tabs and a toggled view in boxes of limited width. The first set has a tab
 * with a route, tabs with badges and a disabled one, along with its panels; the second shows the
 * tabs on a dark background.
 */
import { RouteTab, TabContextProvider, TabPanel, Tabs } from 'app/_components/Tabs';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Specimen } from 'app/_views/KitView/Specimen';
import styled from 'app/theme/styled';

/**
 * Each label also serves as the toggle's id and content, so the three have to be distinct. Their
 * indexes become the badges 0, 1 and 2.
 */
const DAYS = ['Today', 'This week', 'Everything since the beginning'];

/**
 * Panels are numbered 0 to 2 in the order of the first three tabs, so moving a tab means moving
 * its panel name too. The disabled fourth tab has no panel.
 */
export default function TabsAndToggles() {
  return (
    <>
      <Specimen name="Tabs">
        <StyledSheet>
          <TabContextProvider defaultSelected={1}>
            <Tabs variant="fullWidth" textColor="primary">
              <RouteTab id="route" label="With an address" route="/kit/TabsAndToggles#here" />
              <RouteTab id="feed" label="Feed" badgeText={12} onClick={() => undefined} />
              <RouteTab id="quiet" label="Quiet" badgeText={0} onClick={() => undefined} />
              <RouteTab id="off" label="Disabled" disabled />
            </Tabs>
            {['Address', 'Feed', 'Quiet'].map((name, index) => (
              <TabPanel key={name} value={index}>
                {name}
              </TabPanel>
            ))}
          </TabContextProvider>
        </StyledSheet>
      </Specimen>
      <Specimen name="Tabs on a dark header">
        <StyledDarkSheet>
          <TabContextProvider defaultSelected={0}>
            <Tabs variant="fullWidth" textColor="secondary">
              <RouteTab id="read" label="Read" badgeText="8" onClick={() => undefined} />
              <RouteTab id="unread" label="Unread" badgeText="3" onClick={() => undefined} />
            </Tabs>
          </TabContextProvider>
        </StyledDarkSheet>
      </Specimen>
      <Specimen name="Toggles">
        <StyledSheet>
          <ToggleContentView
            toggles={DAYS.map((label, index) => ({ id: label, label, badgeText: index, component: label }))}
          />
        </StyledSheet>
      </Specimen>
    </>
  );
}

/**
 * The fixed height keeps the specimen's size steady when the content changes.
 */
const StyledSheet = styled.div`
  width: 32rem;
  max-width: calc(100vw - 2rem);
  height: 6rem;
`;

/**
 * Keeps the width limits of StyledSheet, but lets the height follow the tabs, as there are no
 * panels below them.
 */
const StyledDarkSheet = styled(StyledSheet)`
  height: auto;
  background: ${({ theme }) => theme.color.neutral[600]};
`;
