import 'app/theme/kitTheme';
import type { LineChartProps } from '@mui/x-charts/LineChart';
import { preloadable } from 'app/_helpers/preloadable';
import { useTheme } from 'app/theme/useTheme';
import { CHART_HEIGHT, Chart } from './Chart';
import { ChartFigures } from './ChartFigures';

const LineChart = preloadable(async () => ({ default: (await import('@mui/x-charts/LineChart')).LineChart }));

interface AreaSplineProps {
  series: readonly { data: number[]; name?: string }[];
  /** What the values stand for, from left to right. */
  categories: string[];
  /** More of the charting library's own properties. */
  props?: Partial<LineChartProps>;
}

/** Fetches the charting library while the figures are still on their way. */
export const preloadAreaSpline = LineChart.preload;

/** Values over time, as the area under a smooth line. */
export function AreaSpline({ series, categories, props }: AreaSplineProps) {
  const { accentText } = useTheme().color;
  return (
    <Chart>
      {series.map(({ data, name }) => (
        <ChartFigures
          key={name ?? ''}
          name={name}
          figures={data.map((value, place) => ({ label: categories[place] ?? '', value }))}
        />
      ))}
      <LineChart
        // Other figures draw in afresh; the same ones that have grown only move.
        key={series[0]?.data[0]}
        height={CHART_HEIGHT}
        hideLegend
        xAxis={[{ data: categories, scaleType: 'point' }]}
        series={series.map(({ data, name }) => ({
          data,
          label: name,
          area: true,
          // Smooth without swinging below zero between two values.
          curve: 'monotoneX',
          showMark: false,
          color: accentText,
        }))}
        {...props}
      />
    </Chart>
  );
}
