/*
 * Draws a switch in fixed colours, or a small spinner in its place while `loading` is set. No
 * state is kept here: `value` comes from the caller, and changes are reported through
 * `onValueChange`.
 */
import { BaseSwitch } from '../base/BaseSwitch';
import { COLORS_PALETTE } from '../base/palette';
import { COLORS } from '../kit/config/colors';
import { Spin } from '../kit/Spin';

export interface VSwitchProps {
  value: boolean;
  onValueChange?(value: boolean): void;
  disabled?: boolean;
  loading?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

export const VSwitch = ({ onValueChange, disabled = false, loading = false, ...props }: VSwitchProps) =>
  loading ? (
    <Spin size="small" />
  ) : (
    <BaseSwitch
      {...props}
      disabled={disabled}
      onChange={onValueChange}
      onColor={COLORS.primary}
      offColor={COLORS_PALETTE.gray}
      thumbColor={COLORS_PALETTE.ghost}
    />
  );
