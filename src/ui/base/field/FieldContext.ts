import { createContext, type RefObject } from 'react';

/** What the frame of a field tells the control inside it. */
export interface FieldState {
  /** Ids of the label and of what stands below the control. */
  labelId?: string;
  notesId?: string;
  /** The label and the error in words, for screen readers that don't follow ids. */
  label?: string;
  error?: string;
  isInvalid?: boolean;
  isRequired?: boolean;
  /** Pressing the label or the frame brings the focus here. */
  focusTarget?: RefObject<{ focus(): void } | null>;
  onFocus?: () => void;
  onBlur?: () => void;
}

export const FieldContext = createContext<FieldState>({});
