/*
 * Gives the parts of the offer form one look: a card with even gaps and an optional heading.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';

interface SectionProps {
  /**
   * Left out where the content is its own heading, as in the offer's header.
   */
  title?: string;
  testID: string;
  children: ReactNode;
}

/** One part of an offer's form. */
export const Section = ({ title, testID, children }: SectionProps) => (
  <Card testID={testID} style={styles.section}>
    {title && (
      <VText type="h6" heading={2}>
        {title}
      </VText>
    )}
    {children}
  </Card>
);

const styles = StyleSheet.create({ section: { gap: 16 } });
