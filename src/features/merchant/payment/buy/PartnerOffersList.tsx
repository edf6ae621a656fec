/*
 * Lists partner companies for a charge, a row for each with amount, price and a buy button. A
 * press dispatches the partner's whole offer together with the charge's ref. The rows share the
 * submitting flag of the payment slice, so while it is set no button in the list can be pressed.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { formatFiatAmount } from '@/core/amounts';
import { beforeValue, translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { amountText } from '../../received';
import { createBuyingCoinFromPartner } from '../actions';
import type { BuyCoinPartner, MerchantCharge } from '../records';
import { merchantPaymentDetails } from '../slice';

/** Companies that sell all that is missing, each with its price. */
export function PartnerOffersList({ charge }: { charge: MerchantCharge }) {
  // Partner names serve as React keys below, so they have to differ within one charge.
  const { buy_coin_partners: partners = [], ref } = charge;
  // Leaves out the card with its heading, both for an empty list and for a charge without the
  // field.
  if (partners.length === 0) return null;
  return (
    <Card style={styles.card}>
      <VText type="h5" heading={2}>
        {translate('merchant_partner_offers')}
      </VText>
      {partners.map(partner => (
        <PartnerOffer key={partner.name} partner={partner} chargeRef={ref} coin={charge.coin_currency} />
      ))}
    </Card>
  );
}

/**
 * The charge's ref travels as chargeRef because React gives a prop called ref a meaning of its
 * own. On dispatch it is written after the spread partner, so it would win over a field of the
 * same name there.
 */
function PartnerOffer({ partner, chargeRef, coin }: { partner: BuyCoinPartner; chargeRef: string; coin: string }) {
  const dispatch = useDispatch();
  const { submitting } = useSelector(merchantPaymentDetails.select);
  const price = formatFiatAmount(partner.fiat_amount, partner.fiat_currency, { unitFormat: 'unit' });
  return (
    <View testID="partner-offer" style={styles.offer}>
      <View style={styles.words}>
        <VText bold>{partner.name}</VText>
        <VText color="text600">{`${amountText(partner.coin_amount, coin)} ~ ${price}`}</VText>
      </View>
      <Button
        type="light"
        size="small"
        disabled={submitting}
        title={translate('buy')}
        accessibilityLabel={`${beforeValue(translate('buy'))}${partner.name}`}
        onPress={() => dispatch(createBuyingCoinFromPartner({ ...partner, ref: chargeRef }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  words: { flex: 1 },
});
