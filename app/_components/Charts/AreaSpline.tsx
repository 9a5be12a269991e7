import 'app/theme/kitTheme';
import type { LineChartProps } from '@mui/x-charts/LineChart';
import { preloadable } from 'app/_helpers/preloadable';
import { useTheme } from 'app/theme/useTheme';
import { CHART_HEIGHT, Chart } from './Chart';
import { ChartFigures } from './ChartFigures';

const LineChart = preloadable(async () => ({ default: (await import('@mui/x-charts/LineChart')).LineChart }));

interface AreaSplineProps {
  series: readonly { data: number[]; name?: string }[];
  /** The labels of the horizontal axis. */
  categories: string[];
  /** Further props of the charting library. */
  props?: Partial<LineChartProps>;
}

/** Loads the charting library while the data is still loading. */
export const preloadAreaSpline = LineChart.preload;

/** An area chart with a smooth line. */
export function AreaSpline({ series, categories, props }: AreaSplineProps) {
  const { accentText } = useTheme().color;
  return (
    <Chart>
      {series.map(({ data, name }) => (
        <ChartFigures
          key={name ?? ''}
          name={name}
          figures={data.map((value, index) => ({ label: categories[index] ?? '', value }))}
        />
      ))}
      <LineChart
        // Mounts again for other data, which restarts the animation. If the same data grows, it only moves.
        key={series[0]?.data[0]}
        height={CHART_HEIGHT}
        hideLegend
        xAxis={[{ data: categories, scaleType: 'point' }]}
        series={series.map(({ data, name }) => ({
          data,
          label: name,
          area: true,
          // A smooth line that doesn't dip below zero between two values.
          curve: 'monotoneX',
          showMark: false,
          color: accentText,
        }))}
        {...props}
      />
    </Chart>
  );
}
