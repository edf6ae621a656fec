import { Switch } from 'react-native';
import type { BaseSwitchProps } from './baseSwitchProps';

/** The phone's own switch. */
export const BaseSwitch = ({
  onChange,
  onColor,
  offColor,
  thumbColor,
  accessibilityLabel,
  ...props
}: BaseSwitchProps) => (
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
);
