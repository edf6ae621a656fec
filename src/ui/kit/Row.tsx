import type { ReactNode } from 'react';
import type { FlexStyle } from 'react-native';
import { placeholder } from '../pending';
import type { SpacingUnit } from './config/spacing';

export interface RowProps {
  horizontalGutter?: SpacingUnit;
  verticalGutter?: SpacingUnit;
  alignItems?: FlexStyle['alignItems'];
  testID?: string;
  children?: ReactNode;
}

export const Row = placeholder<RowProps>('kit/Row');
