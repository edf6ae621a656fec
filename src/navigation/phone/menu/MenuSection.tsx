/*
 * Stacks its children in a white box and draws a line above each but the first, below an optional
 * heading.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface Props {
  /**
   * Without a title the note is left out too, as both share one line.
   */
  title?: ReactNode;
  /** At the other end of the title. */
  note?: ReactNode;
  /**
   * Null and false are dropped before the lines are drawn, so a conditional child leaves no gap. A
   * component that renders nothing still counts as a child and gets its line.
   */
  children: ReactNode;
}

/** Rows that belong together, divided by lines. */
export const MenuSection = ({ title, note, children }: Props) => (
  <View>
    {title && (
      <View style={styles.head}>
        <VText type="l4" color="text500">
          {title}
        </VText>
        {note}
      </View>
    )}
    <View style={styles.box}>
      {Children.toArray(children).map((row, at) => (
        <View key={at} style={at > 0 && styles.line}>
          {row}
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 4, paddingBottom: 8 },
  box: { borderRadius: 4, paddingHorizontal: 16, backgroundColor: COLORS.white },
  line: { borderTopWidth: 1, borderTopColor: COLORS.gray100 },
});
