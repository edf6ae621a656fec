import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';

/** A band of a landing page. White ones part those that stand on the page itself. */
export const LandingSection = ({
  isWhite,
  testID,
  children,
}: {
  isWhite?: boolean;
  testID?: string;
  children: ReactNode;
}) => (
  <View testID={testID} style={[styles.band, isWhite && styles.white]}>
    <Container>
      <View style={styles.content}>{children}</View>
    </Container>
  </View>
);

const styles = StyleSheet.create({
  band: { paddingVertical: 40 },
  white: { backgroundColor: COLORS.white },
  content: { gap: 32 },
});
