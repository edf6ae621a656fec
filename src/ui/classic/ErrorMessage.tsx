/*
 * Draws a message in danger colour inside a white, bordered box with a light shadow. The box
 * appears even without a message, so the caller decides when to show it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS_PALETTE } from '../base/palette';
import { COLORS } from '../kit/config/colors';
import { VTextWrapper } from './VTextWrapper';

export interface ErrorMessageProps {
  size?: 'xs' | 'md' | 'lg';
  message?: ReactNode;
}

/**
 * Each entry mixes text size and paddings; "md" and "lg" are equal.
 */
const SIZES = {
  xs: { fontSize: 12, paddingVertical: 7, paddingHorizontal: 9 },
  md: { fontSize: 14, paddingVertical: 7, paddingHorizontal: 11 },
  lg: { fontSize: 14, paddingVertical: 7, paddingHorizontal: 11 },
};

/** What is wrong with the field above it. */
export function ErrorMessage({ size = 'md', message }: ErrorMessageProps) {
  // All but `fontSize` goes to the box as style, so a key added to `SIZES` lands there too.
  const { fontSize, ...padding } = SIZES[size];
  return (
    <View style={[styles.box, padding]}>
      <VTextWrapper size={fontSize} color="danger">
        {message}
      </VTextWrapper>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderColor: COLORS_PALETTE['gray-lighter'],
    borderRadius: 4,
    backgroundColor: COLORS.white,
    shadowColor: COLORS.shadowColorPrimary,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 4,
    shadowOpacity: 0.08,
    elevation: 2,
  },
});
