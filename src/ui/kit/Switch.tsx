/*
 * Draws a `BaseSwitch` in the colours of the `switch` section. That section holds colour names, so
 * each one is looked up in the current colour table before it is passed down.
 */
import { BaseSwitch } from '../base/BaseSwitch';
import { useConfig, useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';

export interface SwitchProps {
  value?: boolean;
  onChange?(value: boolean): void;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

/**
 * Without a `value` the switch is given `false`, not `undefined`.
 */
export function Switch({ value = false, ...props }: SwitchProps) {
  const colors = useConfigColors();
  const { onColor, offColor, thumbColor } = useConfig('switch');
  return (
    <BaseSwitch
      {...props}
      value={value}
      onColor={getHexColor(colors, onColor)}
      offColor={getHexColor(colors, offColor)}
      thumbColor={getHexColor(colors, thumbColor)}
    />
  );
}
