import type { Pose } from './zoom';

export interface MovingPictureProps {
  image: string;
  pose: Pose;
  /** How long it takes to get there, in ms. */
  glideTime: number;
}
