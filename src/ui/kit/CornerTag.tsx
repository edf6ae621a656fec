import type { AnyColor } from '../base/palette';
import { placeholder } from '../pending';

export interface CornerTagProps {
  color?: AnyColor;
  width?: number;
  height?: number;
  testID?: string;
}

export const CornerTag = placeholder<CornerTagProps>('kit/CornerTag');
