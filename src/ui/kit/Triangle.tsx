import type { AnyColor } from '../base/palette';
import type { TrianglePosition } from '../base/props';
import { placeholder } from '../pending';

export interface TriangleProps {
  color?: AnyColor;
  marginLeft?: number;
  marginTop?: number;
  position?: TrianglePosition;
}

export const Triangle = placeholder<TriangleProps>('kit/Triangle');
