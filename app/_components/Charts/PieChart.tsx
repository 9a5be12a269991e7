/*
 * Draws named values as a pie and repeats them as hidden tables for screen readers. The charting
 * library is imported dynamically, and the Suspense boundary inside Chart covers the wait.
 */
import 'app/theme/kitTheme';
import type { PieChartProps as KitPieChartProps } from '@mui/x-charts/PieChart';
import { preloadable } from 'app/_helpers/preloadable';
import { useTheme } from 'app/theme/useTheme';
import { CHART_HEIGHT, Chart } from './Chart';
import { ChartFigures } from './ChartFigures';

const KitPieChart = preloadable(async () => ({ default: (await import('@mui/x-charts/PieChart')).PieChart }));

interface PieChartProps {
  series: readonly { name?: string; data: readonly { name: string; y: number }[] }[];
  /** Further props of the charting library. */
  props?: Partial<KitPieChartProps>;
}

/**
 * The further props are spread last, so a caller's own series or colors replace the ones built
 * here instead of being merged with them.
 */
export function PieChart({ series, props }: PieChartProps) {
  const { indexedBackgrounds } = useTheme().color;
  return (
    <Chart>
      {series.map(({ data, name }) => (
        <ChartFigures
          key={name ?? ''}
          name={name}
          figures={data.map(({ name: label, y: value }) => ({ label, value }))}
        />
      ))}
      <KitPieChart
        height={CHART_HEIGHT}
        colors={indexedBackgrounds.slice(1)}
        series={series.map(({ name = '', data }) => ({
          data: data.map(({ name: label, y: value }, id) => ({ id, label, value })),
          // In a series named Votes, a slice of 5 reads "Votes: 5".
          valueFormatter: ({ value }) => `${name}: ${value}`,
          highlightScope: { fade: 'global', highlight: 'item' },
        }))}
        {...props}
      />
    </Chart>
  );
}
