/*
 * Shows the platform's activity indicator inside a View that takes the remaining view props.
 */
import type { ViewProps } from 'react-native';
import { ActivityIndicator, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';

export interface SpinProps extends Omit<ViewProps, 'children'> {
  /** A colour's value, not its name. */
  color?: string;
  /** "small" unless it is "large". */
  size?: 'small' | 'large' | number;
}

/**
 * A number as size also gives "small". The given colour skips the palette lookup; only the default
 * "primaryA" is resolved by name.
 */
export const Spin = ({ size, color, ...props }: SpinProps) => (
  <View {...props}>
    <ActivityIndicator
      accessibilityLabel={translate('ui_loading')}
      size={size === 'large' ? 'large' : 'small'}
      color={color ?? getHexColor(useConfigColors(), 'primaryA')}
    />
  </View>
);
