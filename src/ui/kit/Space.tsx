import type { FlexAlignType } from 'react-native';
import { View } from 'react-native';
import type { SpacingUnit } from './config/spacing';
import { pixels } from './config/spacing';

export interface SpaceProps {
  size?: SpacingUnit;
  /** Takes width instead of height. */
  horizontal?: boolean;
  align?: FlexAlignType;
}

/** An empty block between two others. */
export const Space = ({ size, horizontal, align }: SpaceProps) => (
  <View style={[horizontal ? { width: pixels(size) } : { height: pixels(size) }, align && { alignSelf: align }]} />
);
