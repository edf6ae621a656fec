/**
 * Gives a dot's props and size: 8 by 8 with radius 4, so a circle.
 */
export interface DotProps {
  isActive: boolean;
  color: string;
  activeColor: string;
}

export const DOT = { width: 8, height: 8, borderRadius: 4 };
