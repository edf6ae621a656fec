import { Switch, View } from 'react-native';
import type { BaseSwitchProps } from './baseSwitchProps';

/** The phone's own switch. It keeps to the start of what it stands in: here its own view, so that a row can centre it. */
export const BaseSwitch = ({
  onChange,
  onColor,
  offColor,
  thumbColor,
  accessibilityLabel,
  ...props
}: BaseSwitchProps) => (
  <View>
    <Switch
      {...props}
      role="switch"
      aria-label={accessibilityLabel}
      onValueChange={onChange}
      trackColor={{ false: offColor, true: onColor }}
      ios_backgroundColor={offColor}
      thumbColor={thumbColor}
      style={{ marginVertical: -3 }}
    />
  </View>
);
