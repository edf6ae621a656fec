/*
 * Draws a filled box with white text and a small square, turned by 45 degrees, half hidden behind
 * its top edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../kit/config/colors';
import { VTextWrapper } from './VTextWrapper';

export interface BubbleProps {
  testID?: string;
  children?: ReactNode;
}

/** A hint that points up at the field above it. */
export const Bubble = ({ testID, children }: BubbleProps) => (
  <View style={styles.box}>
    <View style={styles.pointer} />
    <View testID={testID && `${testID}-bubble`}>
      <VTextWrapper size={14} color="white">
        {children}
      </VTextWrapper>
    </View>
  </View>
);

/**
 * The 10 by 10 square starts 5 above the box, so its centre lies on the edge; both need the same
 * colour to read as one shape.
 */
const styles = StyleSheet.create({
  box: { width: '100%', padding: 4, backgroundColor: COLORS.info },
  pointer: {
    position: 'absolute',
    top: -5,
    left: 50,
    width: 10,
    height: 10,
    backgroundColor: COLORS.info,
    transform: [{ rotate: '45deg' }],
  },
});
