/*
 * Shows a followed trade with somebody and, once the market has a price, what it is worth now. The
 * trade's money leads to a country, the country and coin to a bid and an ask, and the trade's
 * direction picks one of them for the reckoning. The same direction decides the label and the way
 * back to the market.
 */
import { getCountryCodeByFiatToken } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { useBidAskAdsRate } from '@/core/market';
import { translate } from '@/i18n';
import { RowFrame } from './RowFrame';
import type { FollowedTrade } from './records';
import { ValueNow } from './ValueNow';
import { calculateBuyingTradeValuesChanged, calculateSellingTradeValuesChanged } from './valuesChanged';

interface P2pRowProps {
  item: FollowedTrade;
  onUnfollow(): void;
}

/** Where people trade in this money: prices of another country are in another. An empty text where nobody does. */
function useMarketOf(money: string) {
  // The reader's own country comes first, since several can share one money; only if its money
  // differs is another one looked up.
  const here = useServerEnv('current_country', '');
  const currencies = useServerEnv('country_currencies', {});
  return currencies[here] === money ? here : (getCountryCodeByFiatToken(currencies, money) ?? '');
}

/** A trade with somebody, and what became of its value since, as the market moves. */
export function P2pRow({ item, onUnfollow }: P2pRowProps) {
  const { id, ref, trade_type, source_currency: coin, source_amount, fiat_currency, fiat_amount } = item;
  const stateGo = useStateGo();
  const isBought = trade_type === 'p2p_buy';
  const country = useMarketOf(fiat_currency);
  const { bid, ask } = useBidAskAdsRate(country, coin);
  // Going back means the opposite deal: bought coin is measured at the bid, sold coin at the ask.
  // A missing price goes in as 0, and isKnown then keeps the result from being shown.
  const calculate = isBought ? calculateBuyingTradeValuesChanged : calculateSellingTradeValuesChanged;
  const values = calculate({
    sourceCoinAmount: source_amount,
    destinationFiatAmount: fiat_amount,
    coinCurrency: coin,
    fiatCurrency: fiat_currency,
    p2pRate: (isBought ? bid : ask) ?? 0,
  });
  // Until the market's price is known, or without amounts, there is nothing to compare.
  const isKnown = Number(isBought ? bid : ask) > 0 && values.percentChanged !== '';
  // Opens the opposite side with the amount that the reader holds from the trade: someone who
  // bought 0.5 of a coin is sent to sell 0.5 of it, and someone who sold for 100 in money to buy
  // for those 100.
  const backToMarket = () =>
    stateGo({
      type: 'root.landing',
      payload: { mode: coin, country, type: isBought ? 'sell' : 'buy' },
      query: isBought
        ? { amount: source_amount, amountCurrency: coin }
        : { amount: fiat_amount, amountCurrency: fiat_currency.toLowerCase() },
    });
  return (
    <RowFrame
      title={translate(isBought ? 'followed_bought' : 'followed_sold', { value: values.tradeValue })}
      to={{ type: 'root.trade', payload: { ref, mode: coin }, query: { from_list: 'true' } }}
      createdAt={item.created_at}
      onUnfollow={onUnfollow}
    >
      {isKnown && (
        <ValueNow
          {...values}
          followedTradeId={id}
          label={isBought ? 'followed_worth_now' : 'followed_buys_now'}
          onClick={backToMarket}
        />
      )}
    </RowFrame>
  );
}
