/**
 * A switch that is held from outside: the caller supplies both its value and its three colours.
 */
export interface BaseSwitchProps {
  value: boolean;
  onChange?(value: boolean): void;
  disabled?: boolean;
  onColor: string;
  offColor: string;
  thumbColor: string;
  accessibilityLabel?: string;
  testID?: string;
}
