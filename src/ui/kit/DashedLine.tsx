import type { AnyColor } from '../base/palette';
import { placeholder } from '../pending';

export interface DashedLineProps {
  color?: AnyColor;
  /** In pixels, as `gap`. */
  thickness?: number;
  gap?: number;
  isHorizontal?: boolean;
}

export const DashedLine = placeholder<DashedLineProps>('kit/DashedLine');
