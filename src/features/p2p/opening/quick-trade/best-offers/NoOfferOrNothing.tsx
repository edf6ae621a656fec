import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatCoinAmount } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { selectUserLevel, useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { selectQuickTrade, useNearestAmountText } from '../../../offers/best-offers';
import { noOfferFound } from '../../../offers/offer-price';
import { useGeneration } from '../../../offers/offer-row';
import { DEFAULT_ALL_PAYMENT_METHODS } from '../../../offers/offers-list';
import type { QuickTradeProps } from '../records';
import { gotoKycPageByUserLevel } from './gotoKycPageByUserLevel';
import { NoOffer } from './NoOffer';

/** For an amount that nobody takes: which one somebody would take, and the way to an offer of one's own. */
export function NoOfferOrNothing({ type, fiatAmount, coinAmount, amountCurrency, ...purpose }: QuickTradeProps) {
  const amount = fiatAmount || coinAmount;
  const isNewest = useGeneration() === 'v2.1';
  const nearest = useNearestAmountText();
  const makeOffer = useMakeOffer(type, amount);
  const { answered, offersIds } = useSelector(selectQuickTrade);
  if (!noOfferFound(amount, offersIds)) return null;
  // Others may take it who are paid in another way, or are just not there now.
  const isNarrowed =
    answered?.offline === false || answered?.paymentMethods?.includes(DEFAULT_ALL_PAYMENT_METHODS) === false;
  // What an offer of one's own brings would neither pay the shop nor reach the investment in time: nobody is led to one.
  const isForItself = !purpose.investmentId && !purpose.tradableRef;
  const missing = isForItself
    ? undefined
    : translate('quick_nobody_sells', {
        amount: formatCoinAmount(coinAmount, purpose.mode, {
          unitFormat: 'unit',
          precision: 8,
          stripInsignificantZeros: true,
        }),
      });
  const button = isForItself && makeOffer && (
    <Button
      testID="create-offer"
      fullWidth={!isNewest}
      size={isNewest ? 'small' : 'large'}
      titleProps={{ bold: true }}
      {...makeOffer}
      title={makeOffer.title ?? translate(isNewest ? 'create_advertisement' : `escrow_create_${type}_offer`)}
    />
  );
  if (!isNewest)
    return (
      <View style={styles.block}>
        <NoOffer
          message={missing ?? (isNarrowed ? nearest : undefined)}
          amountCurrency={amountCurrency}
          amount={amount}
        />
        {button}
      </View>
    );
  return (
    <View style={[styles.block, styles.centred]}>
      <Icon name="referral-earn" size={48} color="gray300" />
      <VText align="center">{missing ?? nearest ?? translate('no_ads_text')}</VText>
      {button}
    </View>
  );
}

/** Publishing an offer, or first what is needed for it. */
function useMakeOffer(type: QuickTradeProps['type'], amount: QuickTradeProps['coinAmount']) {
  const stateGo = useStateGo();
  const userLevel = useSelector(selectUserLevel);
  const disabled = useCurrentUser()?.is_in_blacklist;
  if (userLevel === 0)
    return {
      disabled,
      title: translate('kyc_level', { level: 1 }),
      onPress: () => gotoKycPageByUserLevel({ stateGo, userLevel }),
    };
  const form = { type: 'root.offerCreate', payload: { type }, query: { amount } };
  return isBuilt(form.type, form.payload) ? { disabled, title: undefined, onPress: () => stateGo(form) } : undefined;
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  centred: { alignItems: 'center', padding: 24 },
});
