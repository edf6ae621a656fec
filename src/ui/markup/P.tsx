import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PlainText } from '../classic/PlainText';

/** A paragraph. Texts and links in it flow with its words. */
export const P = ({ testID, children }: { testID?: string; children?: ReactNode }) => (
  <PlainText testID={testID} size={16} color="base" style={styles.paragraph}>
    {children}
  </PlainText>
);

const styles = StyleSheet.create({ paragraph: { marginBottom: 24 } });
