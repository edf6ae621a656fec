import type { ViewProps } from 'react-native';

export interface GradientProps extends ViewProps {
  colors: string[];
  /** Where each colour stands, from 0 to 1; evenly spread when absent. */
  locations?: number[];
  /** In degrees, clockwise; 0 goes upwards. */
  angle: number;
}
