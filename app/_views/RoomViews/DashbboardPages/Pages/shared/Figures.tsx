import type { PhraseId } from '__generated__/phrases';
import { OverviewStat, type OverviewStatType } from 'app/_components/SharedDashboardComponents';
import { OverviewStats } from 'app/_components/SharedDashboardComponents/OverviewStat';
import { Section } from './Section';
import { StyledLabel } from './StyledLabel';

interface FiguresProps {
  labelId: PhraseId;
  /** Shown in this order. Undefined until they have loaded. */
  counts: Partial<Record<`${OverviewStatType}`, number | undefined>>;
}

/** The main figures of a page, side by side. */
export const Figures = ({ labelId, counts }: FiguresProps) => (
  <Section>
    <StyledLabel id={labelId} />
    <OverviewStats>
      {(Object.keys(counts) as `${OverviewStatType}`[]).map((type) => (
        <OverviewStat key={type} type={type} count={counts[type]} />
      ))}
    </OverviewStats>
  </Section>
);
