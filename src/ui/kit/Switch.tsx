import { placeholder } from '../pending';

export interface SwitchProps {
  value?: boolean;
  onChange?(value: boolean): void;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

export const Switch = placeholder<SwitchProps>('kit/Switch');
