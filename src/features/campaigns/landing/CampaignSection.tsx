/*
 * Lays out one full-width band: an optional centred heading with a line of text, then the
 * children, all held in a container. The colour fills the whole band, not just the container, and
 * without one no background is set. Headings are level 2 unless told otherwise.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Container } from '@/ui/base/Container';
import type { AnyColor } from '@/ui/base/palette';
import { colorValue } from '@/ui/base/palette';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

interface Props {
  title?: string;
  /** Its level in the page's outline. */
  heading?: 1 | 2;
  /**
   * Belongs to the heading: without a title it is not shown.
   */
  text?: string;
  color?: AnyColor;
  children?: ReactNode;
}

/** A band of a campaign's page, under what it is about. */
export const CampaignSection = ({ title, heading = 2, text, color, children }: Props) => (
  <View style={[styles.band, color && { backgroundColor: colorValue(color) }]}>
    <Container>
      <View style={styles.content}>
        {title && (
          <View style={styles.head}>
            <VText type={useLgScreen() ? 'h2' : 'h4'} heading={heading} bold align="center">
              {title}
            </VText>
            {text && (
              <VText color="text600" align="center">
                {text}
              </VText>
            )}
          </View>
        )}
        {children}
      </View>
    </Container>
  </View>
);

/**
 * The head is capped at 640 so that long text stays readable on wide screens, while children may
 * use the container's full width.
 */
const styles = StyleSheet.create({
  band: { paddingVertical: 32 },
  content: { gap: 24 },
  head: { alignSelf: 'center', maxWidth: 640, gap: 8 },
});
