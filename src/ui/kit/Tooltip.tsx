import type { ReactNode } from 'react';
import type { TrianglePosition } from '../base/props';
import { placeholder } from '../pending';

export interface TooltipProps {
  trianglePosition?: TrianglePosition;
  triangleMarginLeft?: number;
  testID?: string;
  children?: ReactNode;
}

export const Tooltip = placeholder<TooltipProps>('kit/Tooltip');
