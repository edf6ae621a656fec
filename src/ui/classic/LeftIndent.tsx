/*
 * Shifts its children by a fixed left margin, 40 for the default `md`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { VTextWrapper } from './VTextWrapper';

export interface LeftIndentProps {
  size?: 'md' | 'sm' | 'xs';
  testID?: string;
  children: ReactNode;
}

const INDENT = { md: 40, sm: 24, xs: 8 };
/**
 * Read from `INDENT`; a new size has to be added there and to the type of `size`.
 */
export const SIZES = Object.keys(INDENT);

export const LeftIndent = ({ size = 'md', testID, children }: LeftIndentProps) => (
  <View testID={testID} style={{ marginLeft: INDENT[size] }}>
    <VTextWrapper>{children}</VTextWrapper>
  </View>
);
