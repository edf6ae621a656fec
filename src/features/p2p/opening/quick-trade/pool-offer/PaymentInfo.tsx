/*
 * Shows the wallet as the means of payment, with an info view beside it. That view takes the
 * offer's side, not the reader's, so the side is turned round: for a reader who buys it gets
 * 'sell'.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { FiatWalletInfoView, useGeneration } from '../../../offers/offer-row';
import type { OfferType } from '../../../offers/records';
import { FiatWalletPaymentMethod } from './FiatWalletPaymentMethod';

interface PaymentInfoProps {
  isMdScreen: boolean;
  /** The reader's side. */
  tradeType: OfferType;
  fiatCurrency: string;
}

/** The exchange is paid, and pays, through the wallet. */
export const PaymentInfo = memo(function PaymentInfo({ isMdScreen, tradeType, fiatCurrency }: PaymentInfoProps) {
  const generation = useGeneration();
  // Only v2 moves to the end, as its payment stands below the button in large windows. The hook
  // comes before the comparison so that it runs at each render.
  const isAtEnd = useLgScreen() && generation === 'v2';
  return (
    <View style={[styles.row, isAtEnd && styles.atEnd]}>
      {generation === 'v2' && <Icon name="lightning" size={16} color="purple" />}
      <FiatWalletPaymentMethod isMdScreen={isMdScreen} fiatCurrency={fiatCurrency} />
      <View testID="fiat-wallet-info">
        <FiatWalletInfoView offerType={tradeType === 'buy' ? 'sell' : 'buy'} currency={fiatCurrency} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  atEnd: { justifyContent: 'flex-end' },
});
