/*
 * The common frame of several page sections: a full band with a centred heading, an optional
 * description and the section's own content below. The band takes the colour, while Container
 * holds the content inside it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

interface Props {
  head: string;
  /**
   * An empty text counts as none: the ternary turns it into null, so no bare string ends up
   * directly inside a View.
   */
  desc?: string;
  /** White ones part those that stand on the page itself. */
  isWhite?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** A band of the page with its heading. */
export const CountrySection = ({ head, desc, isWhite, testID, children }: Props) => (
  <View testID={testID} style={[styles.band, isWhite && styles.white]}>
    <Container>
      <View style={styles.parts}>
        <View style={styles.words}>
          <VText heading={2} size={useLgScreen() ? 32 : 24} bold align="center" color="text900">
            {head}
          </VText>
          {desc ? (
            <VText size={16} align="center" color="text700">
              {desc}
            </VText>
          ) : null}
        </View>
        {children}
      </View>
    </Container>
  </View>
);

/**
 * The words stop at 720 points and stay centred, while the children below aren't held to that
 * width.
 */
const styles = StyleSheet.create({
  band: { paddingVertical: 40 },
  white: { backgroundColor: COLORS.white },
  parts: { gap: 24 },
  words: { gap: 8, maxWidth: 720, alignSelf: 'center' },
});
