/*
 * Draws a gradient at an angle counted as in CSS, where 0 points up and 90 to the right.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { GradientProps } from './gradientRecord';

type Stops<Value> = [Value, Value, ...Value[]];

export function Gradient({ colors, locations, angle, ...props }: GradientProps) {
  const turn = (angle * Math.PI) / 180;
  // At 90 degrees half is (0.5, 0): the line runs from (0, 0.5) to (1, 0.5).
  const half = { x: Math.sin(turn) / 2, y: -Math.cos(turn) / 2 };
  return (
    <LinearGradient
      {...props}
      colors={colors as Stops<string>}
      locations={locations as Stops<number> | undefined}
      start={{ x: 0.5 - half.x, y: 0.5 - half.y }}
      end={{ x: 0.5 + half.x, y: 0.5 + half.y }}
    />
  );
}
