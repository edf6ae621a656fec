/*
 * Puts a numbered heading above whatever a section of the fees page holds; the number comes from
 * the caller, as a section cannot know its place.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VText } from '@/ui/kit/VText';

interface Props {
  /** Its number on the page. */
  sortedOrder: number;
  title: string;
  children: ReactNode;
}

export const FeeSection = ({ sortedOrder, title, children }: Props) => (
  <View style={styles.section}>
    <VText heading={2} type="h4">{`${sortedOrder}: ${title}`}</VText>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 12 } });
