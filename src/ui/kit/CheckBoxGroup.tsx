/*
 * Gives its children the accessibility role of a group and adds no layout or state.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

export interface CheckBoxGroupProps {
  children?: ReactNode;
}

/** Check boxes that belong together. */
export const CheckBoxGroup = ({ children }: CheckBoxGroupProps) => <View role="group">{children}</View>;
