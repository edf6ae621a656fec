/*
 * Opens the products page with a dark band that holds a title and an explanation. The phone app
 * leaves out the title and shows the explanation alone.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { PageOpening } from '../PageOpening';

export const ProductBanner = () => (
  <View style={styles.band}>
    <Container>
      <PageOpening
        title={isNativeApp ? undefined : translate('vantorix_products')}
        text={translate('vantorix_products_explain')}
      />
    </Container>
  </View>
);

const styles = StyleSheet.create({ band: { paddingVertical: 48, backgroundColor: COLORS.violet900 } });
