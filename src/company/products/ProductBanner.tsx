/*
 * The coloured band at the top of the products page, with a title and an explanation that grow on
 * large screens.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

export function ProductBanner() {
  const isWide = useLgScreen();
  return (
    <View style={styles.band}>
      <Container>
        <View style={styles.words}>
          <VText heading={PAGE_HEADING} type={isWide ? 'd4' : 'h2'} color="white" align="center">
            {translate('vantorix_products')}
          </VText>
          <VText type={isWide ? 'l1' : 'l2'} color="lightPurple800" align="center">
            {translate('vantorix_products_explain')}
          </VText>
        </View>
      </Container>
    </View>
  );
}

/**
 * The colour sits on the outer view, so it also fills the space beside the Container. The white
 * and light purple words rely on this dark background.
 */
const styles = StyleSheet.create({
  band: { paddingVertical: 48, backgroundColor: COLORS.violet900 },
  words: { gap: 16 },
});
