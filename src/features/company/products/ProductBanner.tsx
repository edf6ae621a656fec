import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { PageOpening } from '../PageOpening';

export const ProductBanner = () => (
  <View style={styles.band}>
    <Container>
      <PageOpening title={translate('vantorix_products')} text={translate('vantorix_products_explain')} />
    </Container>
  </View>
);

const styles = StyleSheet.create({ band: { paddingVertical: 48, backgroundColor: COLORS.violet900 } });
