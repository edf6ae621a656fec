/*
 * Shows two boxes, one for helping with deposits and one for withdrawals, each with a button that
 * opens the offer form with the matching type and the current fiat token.
 */
import { StyleSheet, View } from 'react-native';
import { currentFiatToken, fiatTokenToCurrency, toUpperCase } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import type { OfferType } from '@/features/p2p/offers/records';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

/** How one becomes an agent: with an offer for those who deposit, or for those who withdraw. */
export function CreateFiatAdsSection() {
  const stateGo = useStateGo();
  const token = currentFiatToken();
  const words = { fiat_token: toUpperCase(token), currency: fiatTokenToCurrency(token) };
  // Returns a handler, so that nothing opens while drawing. Helping with a deposit makes a "sell"
  // offer, with a withdrawal a "buy" offer: the agent takes the other side.
  const create = (type: OfferType) => () => stateGo({ type: 'root.offerCreate', payload: { mode: token, type } });
  return (
    <View style={styles.ways}>
      <View style={styles.way}>
        <VText type="h6">{translate('agency_help_deposit')}</VText>
        <VText style={styles.words}>{translate('agency_help_deposit_how', words)}</VText>
        <Button type="light" title={translate('agency_create_deposit_offer')} onPress={create('sell')} />
      </View>
      <View style={styles.way}>
        <VText type="h6">{translate('agency_help_withdraw')}</VText>
        <VText style={styles.words}>{translate('agency_help_withdraw_how', words)}</VText>
        <Button type="light" title={translate('agency_create_withdrawal_offer')} onPress={create('buy')} />
      </View>
    </View>
  );
}

/**
 * Two boxes stand side by side from 280 + 12 + 280 = 572 wide, and wrap below that. The growing
 * text pushes both buttons to the bottom, level with each other.
 */
const styles = StyleSheet.create({
  ways: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  way: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 280,
    gap: 8,
    padding: 16,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    backgroundColor: COLORS.white,
  },
  words: { flexGrow: 1 },
});
