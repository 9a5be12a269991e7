/*
 * Offers the three periods and stores the chosen one in the help desk context, from which loading
 * and the ticket links take it.
 */
import { ChoiceToggle } from 'app/_components/SharedDashboardComponents/ChoiceToggle';
import { Section } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useHelpDeskContext } from './Context';
import { DaysBackType } from './Context/types';

const PERIODS = {
  [DaysBackType.overall]: 'overall',
  [DaysBackType.sevenDays]: 'last_seven_days',
  [DaysBackType.thirtyDays]: 'last_thirty_days',
} as const;

/** Selects the period of the figures. */
export function DaysBack() {
  // Only the setter is used. The context itself starts with overall, the first choice here.
  const { onSetDaysBack } = useHelpDeskContext();
  return (
    <Section hideMarginBottom>
      <ChoiceToggle choices={PERIODS} onChange={onSetDaysBack} />
    </Section>
  );
}
