import { StyleSheet, View } from 'react-native';
import { displayCurrency, fiatTokenToCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/** What the exchange's own token of a currency is, for people who come to its market. */
export function FiatTokenBanner({ token }: { token: string }) {
  const currency = fiatTokenToCurrency(token); // in another country's market it isn't the reader's
  return (
    <Container>
      <View style={styles.banner}>
        <Icon name="wallet" size={24} color="primaryA" />
        <VText style={styles.words}>
          {translate('fiat_token_banner', { token: displayCurrency(token), currency: displayCurrency(currency) })}
        </VText>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    padding: 16,
    borderRadius: 4,
    backgroundColor: COLORS.violet50,
  },
  words: { flex: 1 },
});
