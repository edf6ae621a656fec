/*
 * Helps the user get the coin that an investment still lacks. Without a running trade it searches
 * for offers, whose state is read from the store, and shows them with a button to search again.
 * While a trade runs, its card takes the place of the offers. When a search ends without any, a
 * way to buy more is added.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { useStateGo } from '@/core/app-state';
import { getCurrentCountryCode } from '@/core/env';
import { translate } from '@/i18n';
import { QuickTradeContextProvider, selectQuickTrade } from '@/p2p/offers';
import { findTargetOffers } from '@/p2p/offers/quick-trade/actions';
import { FiatDepositQuickTradeLoader } from '@/p2p/trading/quick-trade';
import { TradeItem } from '@/p2p/trading/trade-card';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import type { MissingCoin } from './missingCoin';

/** The best offers for the missing coin; once one is taken, the trade that brings it. */
export function BuyMissingCoin({ investment, counterCoin, missingAmount, formattedAmount }: MissingCoin) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { loading, error, offersIds } = useSelector(selectQuickTrade);
  // Absent until an offer has been taken. The test below looks only at how the status begins, so a
  // longer status that starts with one of these words counts as ended, too.
  const trade = investment.trade_with_role;
  // One that ended without bringing enough makes room for the next.
  const running = trade && !/^(released|cancelled|aborted|unpicked)/.test(trade.trade.status) ? trade : null;
  // Used by the effect and by the reload button. It asks for "sell" offers, since the user buys
  // from those who sell; the loader below names the same deal from the user's side, "buy".
  const search = () => {
    const countryCode = getCurrentCountryCode(); // nobody can pay at the banks of another
    dispatch(findTargetOffers({ offerType: 'sell', coinCurrency: counterCoin, amount: missingAmount, countryCode }));
  };
  // Depends on whether a trade runs, not on the trade itself, so its updates don't cause a search.
  // When it ends, the flag turns and new offers are fetched; a changed amount does the same unless
  // a trade is running.
  useEffect(() => {
    if (!running) search();
  }, [missingAmount, !running]);

  // Stands after the hooks, which have to run in the same order on every render.
  if (running)
    return (
      <TradeItem
        role={running.role}
        trade={running.trade}
        knownAt={investment.known_at}
        coinAmount={running.trade.buyer_receiving_coin_amount}
        stateGo={stateGo}
      />
    );
  return (
    <View testID="investment-quick-trade" style={styles.panel}>
      <View style={styles.head}>
        <VText type="h5">{`${translate('buying')} ${formattedAmount}`}</VText>
        <Button
          type="light"
          size="small"
          loading={loading}
          left={<Icon name="refresh" size={16} />}
          title={translate('reload')}
          onPress={search}
        />
      </View>
      <QuickTradeContextProvider>
        <FiatDepositQuickTradeLoader
          type="buy"
          mode={counterCoin}
          coinAmount={missingAmount}
          amountCurrency={counterCoin}
          investmentId={investment.id}
        />
      </QuickTradeContextProvider>
      {!loading && !error && offersIds.length === 0 && <BuyMore coin={counterCoin} />}
    </View>
  );
}

/** Most sellers have a least amount, and what is missing can be less than that. */
function BuyMore({ coin }: { coin: string }) {
  // Leads to the landing page with the coin as its mode, where the purchase isn't tied to the
  // missing amount.
  const stateGo = useStateGo();
  return (
    <>
      <VText color="text600">{translate('investment_buy_more')}</VText>
      <Button
        type="light"
        title={`${translate('buy')} ${displayCurrency(coin)}`}
        onPress={() => stateGo({ type: 'root.landing', payload: { mode: coin } })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16 },
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'center', gap: 12 },
});
