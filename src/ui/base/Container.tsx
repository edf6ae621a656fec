import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface ContainerProps {
  testID?: string;
  children?: ReactNode;
}

/** Holds a page's content at reading width, 16 px from the edges of a phone. */
export const Container = (props: ContainerProps) => <View {...props} style={styles.page} />;

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 1140 + 2 * 16, alignSelf: 'center', paddingHorizontal: 16 },
});
