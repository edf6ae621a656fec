/*
 * Lays its children over a `Gradient`, violet unless `colors` says otherwise. At the default
 * `angle` of 0 the colours run upwards, so the first one lies at the bottom.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Gradient } from '@/platform/Gradient';
import { COLORS } from '../kit/config/colors';
import { VTextWrapper } from './VTextWrapper';

export interface LinearGradientViewProps {
  colors?: string[];
  /** Where each colour stands, from 0 to 1. */
  locations?: number[];
  /** In degrees, clockwise from "upwards". */
  angle?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/**
 * Defined outside the component so that the default is the same array on each render.
 */
const VIOLETS = [COLORS.violet800, COLORS.violet1000];

export const LinearGradientView = ({ colors = VIOLETS, angle = 0, children, ...props }: LinearGradientViewProps) => (
  <Gradient {...props} colors={colors} angle={angle}>
    <VTextWrapper>{children}</VTextWrapper>
  </Gradient>
);
