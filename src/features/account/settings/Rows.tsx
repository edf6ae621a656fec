import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';

/** One below the other, with a line between them: the first may be the first thing of its card. */
export const Rows = ({ testID, children }: { testID?: string; children: ReactNode }) => (
  <View testID={testID}>
    {Children.map(children, (row, index) => (
      <View style={index > 0 && styles.next}>{row}</View>
    ))}
  </View>
);

const styles = StyleSheet.create({ next: { borderTopWidth: 1, borderTopColor: COLORS.gray200 } });
