/*
 * Draws a separator line one unit thick, with equal space above and below: 24 on either side for
 * the default `md`.
 */
import { View } from 'react-native';
import { colorValue } from '../base/palette';

export interface HrProps {
  size?: 'none' | 'xs' | 'sm' | 'md';
  /**
   * When set, the line fades to an opacity of 0.1; otherwise it is drawn in full.
   */
  opaque?: boolean;
}

const SPACE = { none: 0, xs: 4, sm: 12, md: 24 };

export const Hr = ({ size = 'md', opaque }: HrProps) => (
  <View
    role="separator"
    style={{
      marginVertical: SPACE[size],
      borderBottomWidth: 1,
      borderBottomColor: colorValue('gray-lighter'),
      opacity: opaque ? 0.1 : 1,
    }}
  />
);
