/*
 * Renders two phone-sized page shells around a tab header: one with a shrinking header, a paged
 * list and a floating button, the other flat and without tabs. The list simulates a server with
 * timed pauses and hands its paging and reload functions to hooks. The header reads the scroll
 * position from one context and passes it on as visibility through another, so it has to be
 * rendered inside both.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import { MakeFloatingActionWrapper } from 'app/_components/FloatingActions';
import { Icon } from 'app/_components/Icon';
import {
  ScrollAdjustableTabHeader,
  ScrollAdjustableTabHeaderVisibilityContextProvider,
  useScrollContext,
  useVisibilityContext,
} from 'app/_components/ScrollAdjustableTabHeader';
import { usePanelPaging, usePanelReload } from 'app/_components/ScrollAdjustableTabHeader/listPaging';
import { Specimen } from 'app/_views/KitView/Specimen';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import { useCallback, useEffect, useState } from 'react';
import { Link } from 'react-router';

/**
 * Stands in for a network request: it resolves after 600 milliseconds and never rejects, so its
 * callers need no error handling.
 */
const pause = () => new Promise((resolve) => window.setTimeout(resolve, 600));

export default function PageShell() {
  return (
    <>
      <Specimen name="List page">
        <StyledScreen>
          <ScrollAdjustableTabHeaderVisibilityContextProvider>
            <ScrollAdjustableTabHeader
              headerComponent={<ShrinkingHeader />}
              tabs={[
                { id: 'all', label: 'All', badgeText: 60, component: <Rows />, onClick: () => undefined },
                { id: 'none', label: 'Nothing', component: 'Nothing here' },
              ]}
            />
            <MakeFloatingActionWrapper>
              <Icon icon={faPlus} label="Add" onClick={() => undefined} />
            </MakeFloatingActionWrapper>
          </ScrollAdjustableTabHeaderVisibilityContextProvider>
        </StyledScreen>
      </Specimen>
      <Specimen name="Without tabs, flat">
        <StyledScreen>
          <ScrollAdjustableTabHeader
            tertiary
            headerComponent={<T4>Settings</T4>}
            contentComponent="Content"
          />
        </StyledScreen>
      </Specimen>
    </>
  );
}

/**
 * Is 6rem high while the scroll position is at the top and 3rem otherwise; the transition in
 * StyledHeader animates the change.
 */
function ShrinkingHeader() {
  const { isScrollAtTop } = useScrollContext();
  const setVisible = useVisibilityContext()?.setVisible;
  // Runs after rendering, because setting another component's state during rendering isn't
  // allowed. The optional call makes it a no-op where no visibility context is provided.
  useEffect(() => setVisible?.(isScrollAtTop), [isScrollAtTop, setVisible]);
  return <StyledHeader style={{ height: isScrollAtTop ? '6rem' : '3rem' }}>A room</StyledHeader>;
}

/**
 * Starts with 10 rows and grows by 10 per fetch, so after five fetches count is 60 and hasMore
 * turns false. That total matches the badge on the 'All' tab.
 */
function Rows() {
  const [count, setCount] = useState(10);
  const [loadingFetchMore, setLoading] = useState(false);
  // The loading flag is raised before the pause and lowered after the new rows are counted, so the
  // hook can see that a fetch is under way.
  const fetchMore = async () => {
    setLoading(true);
    await pause();
    // Adds to the count as it is after the pause, not as it was when the fetch began. If a reload
    // has set it back to 10 meanwhile, the result is 20.
    setCount((current) => current + 10);
    setLoading(false);
  };
  usePanelPaging({ count, hasMore: count < 60, loadingFetchMore, fetchMore });
  // Reloading returns the list to its first 10 rows after the pause. useCallback keeps the
  // function's identity the same between renders, so the hook isn't handed a new one each time.
  usePanelReload(
    useCallback(async () => {
      await pause();
      setCount(10);
    }, []),
  );
  return Array.from({ length: count }, (_, index) => (
    <StyledRow key={String(index)} to="">
      Row {index + 1}
    </StyledRow>
  ));
}

/**
 * The relative position makes this box the reference for absolutely positioned children, which
 * keeps them inside the mock screen.
 */
const StyledScreen = styled.div`
  position: relative;
  width: 20rem;
  height: 30rem;
  border: 1px solid ${({ theme }) => theme.color.neutral[200]};
`;

const StyledHeader = styled(T4)`
  display: flex;
  align-items: center;
  padding: 0 1rem;
  transition: height 0.2s;
`;

const StyledRow = styled(Link)`
  display: block;
  padding: 0.5rem 1rem;
  color: inherit;
  text-decoration: none;
`;
