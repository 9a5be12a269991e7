import { faArrowUpRightFromSquare } from '@fortawesome/free-solid-svg-icons/faArrowUpRightFromSquare';
import { faChartSimple } from '@fortawesome/free-solid-svg-icons/faChartSimple';
import { faEnvelope } from '@fortawesome/free-solid-svg-icons/faEnvelope';
import { Button } from 'app/_components/FormElements';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { usePresentationPages } from './usePresentationPages';

const PAGES = [
  { id: 'preview', icon: faArrowUpRightFromSquare, query: '' },
  { id: 'send_presentation', icon: faEnvelope, query: '&tab=Send' },
  { id: 'view_stats', icon: faChartSimple, query: '&tab=Stats' },
] as const;

export default function PitchwellPostViewContent({ postId }: { postId: number }) {
  const open = usePresentationPages();
  return (
    <StyledStrip>
      {PAGES.map(({ id, icon, query }) => (
        <Button
          key={id}
          tertiary
          width="auto"
          text={<Translate id={id} />}
          rightIcon={icon}
          onClick={() => open('pd_test_control', `post_id=${postId}${query}`)}
        />
      ))}
    </StyledStrip>
  );
}

const StyledStrip = styled.div`
  display: flex;
  flex-wrap: wrap;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  > * {
    flex-grow: 1;
  }
`;
