import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { UnseenHeading } from '@/ui/base/UnseenHeading';
import { Section } from '@/ui/classic/Section';
import { Box } from '@/ui/kit/Box';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
import { PriceAlertForm } from './form/PriceAlertForm';
import { PriceAlertListContainer } from './list/PriceAlertListContainer';

export const PriceAlertPageView = () => (
  <Section size="sm" containerType="compact">
    <View testID="price-alert-container" style={styles.page}>
      <UnseenHeading>{translate('price_alert')}</UnseenHeading>
      <HeaderBackButton />
      <Box variant="white" size="lg">
        <PriceAlertForm />
      </Box>
      <Box variant="white" size="lg">
        <PriceAlertListContainer />
      </Box>
    </View>
  </Section>
);

const styles = StyleSheet.create({ page: { gap: 12 } });
