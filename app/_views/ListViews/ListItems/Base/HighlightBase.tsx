import { faCalendar } from '@fortawesome/free-regular-svg-icons/faCalendar';
import { faSquareCheck } from '@fortawesome/free-regular-svg-icons/faSquareCheck';
import { faAt } from '@fortawesome/free-solid-svg-icons/faAt';
import { faGraduationCap } from '@fortawesome/free-solid-svg-icons/faGraduationCap';
import { faScroll } from '@fortawesome/free-solid-svg-icons/faScroll';
import { faTicket } from '@fortawesome/free-solid-svg-icons/faTicket';
import { Icon } from 'app/_components/Icon';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useNavigate } from 'react-router';

export enum HighlightType {
  trainingRecommended = 'trainingRecommended',
  trainingRequired = 'trainingRequired',
  policies = 'policies',
  tickets = 'tickets',
  tasks = 'tasks',
  mentions = 'mentions',
  events = 'events',
}

const ICONS = {
  [HighlightType.trainingRecommended]: faGraduationCap,
  [HighlightType.trainingRequired]: faGraduationCap,
  [HighlightType.policies]: faScroll,
  [HighlightType.tickets]: faTicket,
  [HighlightType.tasks]: faSquareCheck,
  [HighlightType.mentions]: faAt,
  [HighlightType.events]: faCalendar,
};

const getIconByType = (type: string) => (type in ICONS ? ICONS[type as HighlightType] : undefined);

interface HighlightBaseProps {
  type: string;
  label?: string;
  value?: number | string;
  href: string;
  selected?: boolean;
}

/** A number of open items, such as tasks or mentions, that links to their page. */
export function HighlightBase({ type, label = '', value, href, selected = false }: HighlightBaseProps) {
  const navigate = useNavigate();
  return (
    <StyledTile type="button" onClick={() => void navigate(href)}>
      <StyledIcon icon={getIconByType(type)} />
      {value ? <StyledText selected={selected}>{`${value} ${label}`}</StyledText> : null}
    </StyledTile>
  );
}

const StyledTile = styled.button`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  width: 100%;
  padding: 0 0.5rem 0 0;
  border: none;
  border-radius: 0.375rem;
  background: none;
  color: ${({ theme }) => theme.color.neutral[600]};
  text-align: start;
  cursor: pointer;
  ${innerFocusRing}
`;

const StyledIcon = styled(Icon)`
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.primary};
  color: ${({ theme }) => theme.color.primaryText};
`;

const StyledText = styled(T6, { shouldForwardProp: (name) => name !== 'selected' })<{ selected: boolean }>`
  color: ${({ theme, selected }) => (selected ? theme.color.derivedSecondaryText : 'inherit')};
`;
