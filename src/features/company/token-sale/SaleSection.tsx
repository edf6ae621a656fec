/*
 * Puts a centred title, an optional line below it and the caller's content into a padded band, so
 * the sections that use it look alike. The caller picks the spacing between them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Container } from '@/ui/base/Container';
import { PlainText } from '@/ui/classic/PlainText';
import { VerticalLayout, type VerticalLayoutProps } from '@/ui/classic/VerticalLayout';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

/**
 * Taken from the layout's own props, so the allowed spacings follow it.
 */
interface Props extends Pick<VerticalLayoutProps, 'itemSpacing'> {
  /**
   * Becomes a heading of level 2.
   */
  title: string;
  /**
   * Without it no line is drawn.
   */
  subHeading?: string;
  children: ReactNode;
}

/** The white band that most parts of the page stand in. */
export const SaleSection = ({ title, subHeading, itemSpacing, children }: Props) => (
  <View testID="sale-info-wrapper" style={styles.band}>
    <Container>
      <VerticalLayout itemSpacing={itemSpacing}>
        <VText heading={2} type="h3" align="center">
          {title}
        </VText>
        {subHeading && (
          <PlainText size={16} align="center">
            {subHeading}
          </PlainText>
        )}
        {children}
      </VerticalLayout>
    </Container>
  </View>
);

const styles = StyleSheet.create({ band: { paddingVertical: 40, backgroundColor: COLORS.white } });
