/*
 * Wraps its children in a padded, rounded panel coloured `backgroundSecondary`. The caller's
 * `style` comes first in the list, so where both set the same key, such as `padding` or
 * `marginBottom`, the card's own value wins.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';

export interface CardProps {
  size?: 'xxs' | 'xs' | 'sm' | 'md' | 'lg' | 'xl' | 'xxl';
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/**
 * Padding on all four sides by `size`; `md`, the default, gives 16.
 */
const PADDING = { xxs: 6, xs: 8, sm: 12, md: 16, lg: 20, xl: 24, xxl: 28 };

export const Card = ({ size = 'md', style, testID, children }: CardProps) => (
  <View
    testID={testID}
    style={[
      style,
      {
        padding: PADDING[size],
        borderRadius: 4,
        marginBottom: 12,
        backgroundColor: getHexColor(useConfigColors(), 'backgroundSecondary'),
      },
    ]}
  >
    {children}
  </View>
);
Card.displayName = 'Card';
