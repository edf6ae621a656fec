/*
 * Draws the pools' offer as a pressable card, with price, payment and price impact on one side and
 * the button with the total on the other. It holds no trade state: the quote, the total and the
 * ordering flag come in as props, and a press goes out through onPress. The generation of the
 * screens and the width of the window decide which facts appear and where the payment stands.
 */
import { StyleSheet, View } from 'react-native';
import { divide, formatFiatAmount } from '@/core/amounts';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Surface } from '@/ui/base/Surface';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen, useMdScreen } from '@/ui/kit/config/screens';
import { ActionOfferItem, TotalAmount, useGeneration } from '../../../offers/offer-row';
import type { OfferType } from '../../../offers/records';
import { Badge } from './Badge';
import { OfferItemBasicInfo } from './OfferItemBasicInfo';
import { PaymentInfo } from './PaymentInfo';
import { PriceImpactOffer } from './PriceImpactOffer';
import type { OfferedQuote } from './usePoolQuote';

interface AmmSwapOfferItemProps {
  /** The reader's side. */
  tradeType: OfferType;
  coinCurrency: string;
  offered: OfferedQuote;
  /** What the typed amount comes to, in the other currency. */
  total: string;
  /** An order is on its way. */
  isOrdering: boolean;
  onPress(): void;
}

/** The exchange's own offer, as a row before those of people. */
export function AmmSwapOfferItem(props: AmmSwapOfferItemProps) {
  const { tradeType, coinCurrency, offered, total, isOrdering, onPress } = props;
  const { quote, fiatCurrency, fiatAmount, coinAmount } = offered;
  const generation = useGeneration();
  const isMdScreen = useMdScreen();
  const isLgScreen = useLgScreen();
  const blacklisted = useCurrentUser()?.is_in_blacklist;
  // Turns off the row and its button together, so a second press can't start anything while an
  // order is under way. Without a user blacklisted is undefined, and a visitor can still press.
  const isOff = isOrdering || blacklisted;
  // The price follows from the quoted amounts, so it includes what the amount itself does to it.
  // 5,000,000 dong for 0.00499975 btc is about 1,000,050,003 for one, though the pool stands at
  // 1,000,000,000.
  const formattedPrice = formatFiatAmount(divide(fiatAmount, coinAmount), fiatCurrency, { coinCurrency });
  const payment = <PaymentInfo isMdScreen={isMdScreen} tradeType={tradeType} fiatCurrency={fiatCurrency} />;
  // In wide windows the classic row has it behind the price, the next one below the button.
  const isPaymentElsewhere = { classic: isMdScreen, v2: isLgScreen, 'v2.1': false }[generation];
  return (
    <Surface testID="amm-swap-offer" onPress={isOff ? undefined : onPress} isShortcut style={styles.card}>
      <View style={styles.facts}>
        <OfferItemBasicInfo {...{ isMdScreen, tradeType, fiatCurrency, coinCurrency, formattedPrice }} />
        {!isPaymentElsewhere && payment}
        {generation !== 'classic' && <PriceImpactOffer tradeType={tradeType} priceImpact={quote.priceImpact} />}
        {generation === 'v2.1' && (
          <Badge icon="lightning" text={translate('offer_instant')} popupText={translate('quick_pool_explanation')} />
        )}
      </View>
      <View style={styles.action}>
        <ActionOfferItem
          isAmm
          renderPaymentInfo={payment}
          tradeType={tradeType}
          offerType={tradeType}
          title={translate(tradeType)}
          handleStartTrade={onPress}
          onStartTrade={onPress}
          disabled={isOff}
        />
        <TotalAmount displayTotalAmount={total} />
      </View>
    </Surface>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: COLORS.violet150,
    backgroundColor: COLORS.white,
  },
  facts: { flexShrink: 1, gap: 4 },
  action: { alignItems: 'flex-end', justifyContent: 'space-between', gap: 8 },
});
