/*
 * Asks for the final yes to a trade with the pools and shows the amounts and the fee. Everything
 * but the acceptance of the price comes from the parent, so a new quote changes the texts while
 * the popup is open. If there is a price warning, the popup stays incomplete until it is accepted;
 * without one it can be confirmed at once.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { type PoolQuote, priceImpactBand, worsePrice } from '@/features/swap/quote';
import { formatAmmSwapFee } from '@/features/swap/quote/engines';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { OfferType } from '../../../offers/records';
import { TradePopup } from '../../../trade-room';
import { PriceImpactWarning } from '../dialogs/PriceImpactWarning';

interface ConfirmQuickTradeWithAmmSwapDialogProps {
  isOpened: boolean;
  /** The reader's side. */
  tradeType: OfferType;
  formattedCoinAmount: string;
  formattedFiatAmount: string;
  quote: PoolQuote;
  onConfirm(): void;
  onCancel(): void;
}

/** The last question before a trade with the exchange's pools. */
export function ConfirmQuickTradeWithAmmSwapDialog(props: ConfirmQuickTradeWithAmmSwapDialogProps) {
  const { isOpened, tradeType, formattedCoinAmount, formattedFiatAmount, quote, onConfirm, onCancel } = props;
  const { priceImpact, sourceCoin, route: swapRoute } = quote;
  // Counts only while there is a warning. On the classic screens an impact of 0.0999 asks for
  // nothing, while 0.1, or an unknown impact, is 'high' and needs this tick.
  const [acceptBadPrice, onSetAcceptBadPrice] = useState(false);
  // The newer screens say each time what the amount does to the price.
  const hasWarning = useSelector(selectUserP2PV2Enabled) || priceImpactBand(priceImpact) === 'high';
  // Both wordings of the question get the same two amounts, so either translation can name what is
  // given and what is received.
  const amounts = { formattedCoinAmount, formattedFiatAmount };
  return (
    <TradePopup
      isOpened={isOpened}
      title={translate('DIALOGS_CONFIRMATION')}
      isIncomplete={hasWarning && !acceptBadPrice}
      onConfirm={onConfirm}
      onClose={onCancel}
    >
      <View style={styles.body}>
        <VText type="l2">
          {translate(hasWarning ? `you_${tradeType}_coin` : `amm_swap_quick_${tradeType}_confirmation`, amounts)}
        </VText>
        <Facts>
          <Fact label={translate('quick_pool_fee')}>{formatAmmSwapFee({ sourceCoin, swapRoute })[0]}</Fact>
        </Facts>
        {hasWarning && (
          <PriceImpactWarning
            priceImpact={worsePrice(tradeType, priceImpact)}
            {...{ tradeType, acceptBadPrice, onSetAcceptBadPrice }}
          />
        )}
      </View>
    </TradePopup>
  );
}

const styles = StyleSheet.create({ body: { gap: 16 } });
