/*
 * Gives a section its container, an optional second-level heading and even spacing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Container } from '@/ui/base/Container';
import { VText } from '@/ui/kit/VText';

/**
 * An id makes the section a place to jump to; MineKovraGuides passes the same value as id and
 * testID.
 */
interface Props {
  title?: string;
  id?: string;
  testID?: string;
  children: ReactNode;
}

/** One thing that the page tells, under its heading. */
export const Band = ({ title, id, testID, children }: Props) => (
  <View id={id} testID={testID}>
    <Container>
      <View style={styles.content}>
        {title && (
          <VText heading={2} type="h3">
            {title}
          </VText>
        )}
        {children}
      </View>
    </Container>
  </View>
);

/**
 * The children sit directly in this box, so the gap separates them from each other as well as from
 * the heading.
 */
const styles = StyleSheet.create({ content: { gap: 16 } });
