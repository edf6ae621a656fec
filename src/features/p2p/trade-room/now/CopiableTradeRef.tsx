/*
 * Shows a trade's number in an area for copying. The label is worded from the reader's role, the
 * taker's side, the coin and the screen, but the value to copy is the bare trade.ref, without "#"
 * or words.
 */
import { isFiatToken } from '@/core/amounts';
import { beforeValue, translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { PlainText } from '@/ui/classic/PlainText';
import { useMdScreen } from '@/ui/kit/config/screens';
import type { TradeRole, TradeWithRole } from '../records';

interface TradeRefFacts {
  tradeRef: string;
  perspective: TradeRole;
  takerSide: 'buy' | 'sell';
  coinCurrency: string;
}

/** A trade's number, called by what the trade is to this person. */
export function getTradeRefText({
  tradeRef,
  isMdScreen,
  perspective,
  takerSide,
  coinCurrency,
}: TradeRefFacts & { isMdScreen: boolean }) {
  const ref = `#${tradeRef}`;
  if (!isMdScreen) return ref;
  // Both wordings for a fiat token are the taker's: role and taker side must agree. A seller
  // facing a taker who buys, so the maker, falls through to 'trade_ref', as does everybody who
  // trades a coin.
  if (isFiatToken(coinCurrency) && perspective === 'buyer' && takerSide === 'buy')
    return `${beforeValue(translate('trade_deposit_code'))}${ref}`;
  if (isFiatToken(coinCurrency) && perspective === 'seller' && takerSide === 'sell')
    return translate('withdrawal_code', { ref });
  return translate('trade_ref', { ref });
}

export function CopiableTradeRef({ tradeWithRole: { role, trade } }: { tradeWithRole: TradeWithRole }) {
  const facts = {
    tradeRef: trade.ref,
    perspective: role,
    takerSide: trade.taker_side,
    coinCurrency: trade.coin_currency,
  };
  return (
    <CopiableArea testID="trade-ref" value={trade.ref} noBorder fitContent>
      <PlainText bold size={20}>
        {getTradeRefText({ ...facts, isMdScreen: useMdScreen() })}
      </PlainText>
    </CopiableArea>
  );
}
