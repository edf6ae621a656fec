import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { VText } from '@/ui/components/VText';

/** A paragraph. Texts and links in it flow with its words. */
export const P = ({ testID, children }: { testID?: string; children?: ReactNode }) => (
  <VText testID={testID} size={16} color="base" style={styles.paragraph}>
    {children}
  </VText>
);

const styles = StyleSheet.create({ paragraph: { marginBottom: 24 } });
