/*
 * Declares a chart's props, of which only the numbers in `data` are required.
 */
import { placeholder } from '../pending';

export interface AreaLineChartProps {
  data: number[];
  height?: number;
  stroke?: string;
  fill?: string;
}

export const AreaLineChart = placeholder<AreaLineChartProps>('components/AreaLineChart');
