import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ErrorMessage } from '../../classic/ErrorMessage';
import { renderFieldLabel } from '../../classic/FieldLabel';
import type { LabelContent } from '../props';
import { ControlFrame } from './ControlFrame';

export interface FormControlProps {
  label?: LabelContent;
  /** Light text on dark. */
  negative?: boolean;
  size?: 'xs' | 'md' | 'lg';
  hasError?: boolean;
  /** What is wrong; shown while `hasError`. */
  message?: ReactNode;
  help?: ReactNode;
  required?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** The frame that the form controls of the component layer share. */
export const FormControl = ({
  label,
  negative,
  size = 'md',
  hasError,
  message,
  required,
  ...frame
}: FormControlProps) => (
  <ControlFrame
    {...frame}
    label={renderFieldLabel({ label, size, negative, required })}
    error={hasError && message ? <ErrorMessage size={size} message={message} /> : undefined}
    isInvalid={hasError}
    isRequired={required}
  />
);
