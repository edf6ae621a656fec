import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { H2 } from '@/ui/classic';

interface Props {
  /** Its number on the page. */
  sortedOrder: number;
  title: string;
  children: ReactNode;
}

export const FeeSection = ({ sortedOrder, title, children }: Props) => (
  <View style={styles.section}>
    <H2>{`${sortedOrder}: ${title}`}</H2>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 16 } });
