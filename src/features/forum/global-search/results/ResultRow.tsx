/*
 * Gives the results their common frame: a pressable box with the caller's content and an arrow at
 * its end.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { usePageLink } from '@/core/location/pageLink';
import { isHovered } from '@/ui/base/pressState';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';

interface Props {
  /**
   * Spread onto the Pressable before testID and style, so the row's own values win over the same
   * names in the link.
   */
  link: ReturnType<typeof usePageLink>;
  testID: string;
  children: ReactNode;
}

/** A white box that leads as a whole to what it shows. */
export const ResultRow = ({ link, children, testID }: Props) => (
  <Pressable {...link} testID={testID} style={state => [styles.row, isHovered(state) && styles.hovered]}>
    {children}
    <View style={styles.arrow}>
      <Icon name="right-open-big" size={16} color="text500" />
    </View>
  </Pressable>
);

/**
 * The height is only a minimum, so a title of two lines can make the row taller.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
  hovered: { backgroundColor: COLORS.gray50 },
  arrow: { width: 24, alignItems: 'flex-end' },
});
