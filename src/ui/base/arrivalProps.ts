import type { Ref } from 'react';
import type { View, ViewProps } from 'react-native';

export interface ArrivalProps extends ViewProps {
  /** Where it comes from, and leaves to: "here" only fades. */
  from: 'here' | 'above' | 'below';
  leaves?: boolean;
  /** In ms. */
  time: number;
  ref?: Ref<View>;
}
