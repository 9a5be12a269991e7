/*
 * Draws one daily figure at a time as an area chart, with toggles that choose which. The chosen
 * key does three jobs: it finds the phrase, marks the state of the toggles and picks the series
 * out of the report's daily activity.
 */
import { AreaSpline } from 'app/_components/Charts';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { upperFirst } from 'es-toolkit/string';
import { useState } from 'react';
import { useAppAnalyticsContext } from './AppAnalyticContext';

/** The figures that can be shown by day, with their phrases. */
const MEASURES = {
  activeUsers: 'active_users',
  loggedInUsers: 'logged_in',
  contentCreators: 'content_creators',
} as const;

/**
 * These keys index dailyActivity directly, so they must equal its field names.
 */
type Measure = keyof typeof MEASURES;

/**
 * The value at an index belongs to the category at the same index.
 */
interface Series {
  values: number[];
  categories: string[];
}

export function DailyViews() {
  const { dailyActivity } = useAppAnalyticsContext().data;
  const { translate } = useTranslation();
  const [measure, setMeasure] = useState<Measure>('activeUsers');
  const labelOf = (id: Measure) => upperFirst(translate(MEASURES[id], { smart_count: 2 }));
  const toggles = (Object.keys(MEASURES) as Measure[]).map((id) => ({
    id,
    label: labelOf(id),
    onClick: () => setMeasure(id),
  }));
  // A report without this measure gives two empty arrays, so the chart still gets valid props.
  const { values = [], categories = [] } = (dailyActivity?.[measure] ?? {}) as Partial<Series>;
  return (
    <Section>
      <StyledLabel id="daily_activity" />
      <ToggleContentView toggles={toggles} />
      <AreaSpline series={[{ data: values, name: labelOf(measure) }]} categories={categories} />
    </Section>
  );
}
