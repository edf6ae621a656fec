import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { sendEventLog } from '@/core/analytics';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { payingCoin, ReceivedNote } from '../../received';
import type { PaymentDetailsProps } from '../PaymentDetails';
import type { MerchantCharge } from '../records';
import { WayBack } from '../WayBack';
import { CoinDepositDetails } from './CoinDepositDetails';
import { DepositCheck } from './DepositCheck';

/** Sending the coin from another wallet: how much, by which network, and where. What arrives pays the charge. */
export function DepositCoinStep({ merchantPayment: charge, loadMerchantPayment }: PaymentDetailsProps) {
  useEffect(() => sendEventLog('zorv_pay_view_deposit_coin_step'), []);
  // What had come in when the payer last said that there is more to come.
  const [sentAfter, setSentAfter] = useState<MerchantCharge['received_coin_amount']>();
  return (
    <View>
      <WayBack charge={charge} isCoinComing={sentAfter === charge.received_coin_amount} />
      <Card style={styles.card}>
        <VText type="h3" heading={2}>
          {translate('deposit_specific_coin', { coin_currency: displayCurrency(payingCoin(charge)) })}
        </VText>
        <ReceivedNote charge={charge} />
        <CoinDepositDetails charge={charge} onNewRate={loadMerchantPayment} />
        <DepositCheck charge={charge} onSent={() => setSentAfter(charge.received_coin_amount)} />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 } });
