import type { ChartDescriptor, ChartPath } from '../models';
import type { ChartPress } from '../series/useChartPress';

export type HeaderProps<Chart = ChartDescriptor> = {
  chart: Chart;
  /** The first line. */
  chartPath: ChartPath;
  press: ChartPress;
  width: number;
};
