/*
 * Shows the step in which the payer buys the coin for a charge. One flag, whether the charge's
 * trade is bringing coin, steers two parts: the way back then asks for confirmation, and the
 * partner offers are left out. The trade block stays in both cases and works with the amount still
 * missing, the charge's ref and its last trade.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { sendEventLog } from '@/core/analytics';
import { isBringingCoin, TradableBuyingTrade } from '@/features/p2p/my-trades/buying-trade';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { missingAmount, ReceivedNote } from '../../received';
import type { MerchantCharge } from '../records';
import { WayBack } from '../WayBack';
import { PartnerOffersList } from './PartnerOffersList';

/**
 * Buying the charge's coin, from a company outside or from another user. As soon as it is there, it pays the charge. The few
 * companies stand before the many users, and nobody buys twice.
 */
export function BuyCoinStep({ merchantPayment: charge }: { merchantPayment: MerchantCharge }) {
  // The empty list ties the event to the mount, so a reloaded charge doesn't send it again.
  useEffect(() => sendEventLog('zorv_pay_view_buy_coin_step'), []);
  // Derived from the charge on each render and not kept in state, so the offers come back as soon
  // as a newer charge has a trade that no longer brings coin.
  const isCoinComing = isBringingCoin(charge.trade_with_role);
  return (
    <View>
      <WayBack charge={charge} isCoinComing={isCoinComing} />
      <Card style={styles.card}>
        <VText type="h3" heading={2}>
          {translate('buy_specific_coin', { coin_currency: displayCurrency(charge.coin_currency) })}
        </VText>
        <VText color="text600">{translate('merchant_buy_guide', { name: charge.merchant_name })}</VText>
        <ReceivedNote charge={charge} />
      </Card>
      {!isCoinComing && <PartnerOffersList charge={charge} />}
      <Card>
        <TradableBuyingTrade
          coinCurrency={charge.coin_currency}
          buyingAmount={missingAmount(charge)}
          tradableType="MerchantCharge"
          tradableRef={charge.ref}
          lastTrade={charge.trade_with_role}
          knownAt={charge.known_at}
          hideAmmSwapOption
        />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 } });
