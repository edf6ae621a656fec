/*
 * Looks up a pair of colours for the variant in `SIGNALS` and hands them to `BaseNotice`, with the
 * children wrapped as text. It keeps no state of its own.
 */
import type { ReactNode } from 'react';
import { BaseNotice } from '../base/BaseNotice';
import type { AlertVariant } from '../base/props';
import { SIGNALS } from '../base/signals';
import { VTextWrapper } from './VTextWrapper';

export interface AlertProps {
  variant?: AlertVariant;
  dismissible?: boolean;
  /**
   * Reaches the notice only when `dismissible` is true. In that case a function is passed even if
   * this is missing.
   */
  onDismiss?: () => void;
  testID?: string;
  children?: ReactNode;
}

export const ALERT_VARIANTS: AlertVariant[] = ['danger', 'warning', 'info', 'success'];

/** A coloured notice, usually around a `Message`. */
export const Alert = ({ variant = 'info', dismissible = false, onDismiss, testID, children }: AlertProps) => {
  const { color, background } = SIGNALS[variant];
  return (
    <BaseNotice
      testID={testID}
      color={color}
      backgroundColor={background}
      onDismiss={dismissible ? () => onDismiss?.() : undefined}
    >
      <VTextWrapper>{children}</VTextWrapper>
    </BaseNotice>
  );
};
