import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { type Amount, displayCurrency, formatCoinAmount } from '@/core/amounts';
import { getCurrentCountryCode } from '@/core/env';
import { useStateGo } from '@/core/location';
import { translate, withSpace } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { QuickTradeContextProvider, selectQuickTrade } from '../../offers';
import { findTargetOffers } from '../../offers/best-offers/actions';
import { FiatDepositQuickTradeLoader } from '../../opening/quick-trade';
import type { QuickTradeProps } from '../../opening/quick-trade/records';
import type { TradeWithRole } from '../../trade-room/records';
import { TradeItem } from '../card';

interface Props extends Pick<QuickTradeProps, 'investmentId' | 'tradableType' | 'tradableRef' | 'hideAmmSwapOption'> {
  coinCurrency: string;
  buyingAmount: Amount;
  /** The last trade that was opened for it. */
  lastTrade?: TradeWithRole | null;
  /** When the app heard of that trade, in ms since the epoch. */
  knownAt?: number;
}

/** One that ended without bringing enough makes room for the next. */
export const isBringingCoin = (trade?: TradeWithRole | null) =>
  !!trade && !/^(released|cancelled|aborted|unpicked)/.test(trade.trade.status);

/** Nobody sells so little. What is bought elsewhere in the market then comes to the wallet, and nothing waits for it. */
export function useFoundNobody() {
  const { loading, error, offersIds } = useSelector(selectQuickTrade);
  return !loading && !error && offersIds.length === 0;
}

/** The best offers for the missing coin; once one is taken, the trade that brings it. */
export function TradableBuyingTrade({ coinCurrency, buyingAmount, lastTrade, knownAt, ...purpose }: Props) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { loading } = useSelector(selectQuickTrade);
  const foundNobody = useFoundNobody();
  const running = isBringingCoin(lastTrade) && lastTrade;
  const search = () => {
    const countryCode = getCurrentCountryCode(); // nobody can pay at the banks of another
    dispatch(findTargetOffers({ offerType: 'sell', coinCurrency, amount: buyingAmount, countryCode }));
  };
  useEffect(() => {
    if (!running) search();
  }, [buyingAmount, !running]);

  if (running)
    return (
      <TradeItem
        one={running}
        knownAt={knownAt}
        coinAmount={running.trade.buyer_receiving_coin_amount}
        stateGo={stateGo}
      />
    );
  const amountText = formatCoinAmount(buyingAmount, coinCurrency, {
    unitFormat: 'unit',
    precision: 8,
    stripInsignificantZeros: true,
  });
  return (
    <View testID="buying-trade" style={styles.panel}>
      <View style={styles.head}>
        <VText type="h5">{`${withSpace(translate('buying'))}${amountText}`}</VText>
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
          mode={coinCurrency}
          coinAmount={buyingAmount}
          amountCurrency={coinCurrency}
          {...purpose}
        />
      </QuickTradeContextProvider>
      {foundNobody && <BuyMore coin={coinCurrency} />}
    </View>
  );
}

/** Most sellers have a least amount, and what is missing can be less than that. */
function BuyMore({ coin }: { coin: string }) {
  const stateGo = useStateGo();
  return (
    <>
      <VText color="text600">{translate('buy_more_than_missing')}</VText>
      <Button
        type="light"
        title={translate('offer_buy_coin', { coin: displayCurrency(coin) })}
        onPress={() => stateGo({ type: 'root.landing', payload: { mode: coin } })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16 },
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'center', gap: 12 },
});
