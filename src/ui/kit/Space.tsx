import type { FlexAlignType } from 'react-native';
import { placeholder } from '../pending';
import type { SpacingUnit } from './config/spacing';

export interface SpaceProps {
  size?: SpacingUnit;
  /** Takes width instead of height. */
  horizontal?: boolean;
  align?: FlexAlignType;
}

export const Space = placeholder<SpaceProps>('kit/Space');
