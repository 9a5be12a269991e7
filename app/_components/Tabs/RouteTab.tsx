import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import styled from 'app/theme/styled';
import type { MouseEvent } from 'react';
import { useNavigate } from 'react-router';
import { Tab, type TabProps } from './Tab';

interface RouteTabProps extends Omit<TabProps, 'onClick'> {
  id: string;
  /** The path that the tab opens. The page there determines which tab is selected. */
  route?: string;
  onClick?: (event: MouseEvent<HTMLElement>) => void;
}

/** A tab that can open a path, and that administrators can hide. A hidden tab keeps its index. */
export function RouteTab({ route, id, onClick, onChange, ...rest }: RouteTabProps) {
  const navigate = useNavigate();
  const follow = (event: MouseEvent<HTMLElement>) => {
    if (route) void navigate(route);
    onClick?.(event);
  };
  return (
    <StyledPlace>
      <ShowHideWrapper id={`tab-${id}`} variant="inner">
        <Tab {...rest} onChange={!route && onClick ? onChange : undefined} onClick={follow} />
      </ShowHideWrapper>
    </StyledPlace>
  );
}

const StyledPlace = styled.div`
  display: flex;
  flex: 1 1 0;
  justify-content: center;
  width: 100%;
  min-width: 0;
  /* Keeps the bar's height while the show and hide settings load. */
  min-height: 2.5rem;
  .show-hide-wrapper {
    display: flex;
    flex: 1;
    justify-content: center;
    min-width: 0;
  }
`;
