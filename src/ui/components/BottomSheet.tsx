/*
 * Declares the props of `BottomSheet` and creates it through `placeholder`.
 */
import type { ReactNode, Ref } from 'react';
import { placeholder } from '../pending';

export interface BottomSheetProps {
  /**
   * The handle offers `show` alone, with no way to close through it.
   */
  ref?: Ref<{ show(): void }>;
  height?: number;
  initialShow?: boolean;
  children?: ReactNode;
}

export const BottomSheet = placeholder<BottomSheetProps>('components/BottomSheet');
