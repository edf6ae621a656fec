/*
 * Draws a bordered panel: a title bar when `header` is given, then the content. The variant
 * touches the bar alone, so without a header it changes nothing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../kit/config/colors';
import { PlainText } from './PlainText';
import { VTextWrapper } from './VTextWrapper';

export interface CardProps {
  header?: ReactNode;
  variant?: 'secondary';
  /**
   * Lets the content run up to the border, for instance a list with paddings of its own.
   */
  noBodyPadding?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** A panel with a title bar. */
export const Card = ({ header, variant, noBodyPadding, testID, children }: CardProps) => {
  // Bar and title switch together: white on gray700, or text900 on the card's own white.
  const isDark = variant === 'secondary';
  return (
    <View testID={testID} style={styles.card}>
      {header && (
        <View style={[styles.header, isDark && styles.dark]}>
          <PlainText size={16} bold color={isDark ? 'white' : 'text900'}>
            {header}
          </PlainText>
        </View>
      )}
      <View style={!noBodyPadding && styles.body}>
        <VTextWrapper>{children}</VTextWrapper>
      </View>
    </View>
  );
};

/**
 * `overflow: 'hidden'` cuts the bar's square corners to the card's radius of 4.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
    backgroundColor: COLORS.white,
    overflow: 'hidden',
  },
  header: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray100,
  },
  dark: { backgroundColor: COLORS.gray700 },
  body: { padding: 16 },
});
