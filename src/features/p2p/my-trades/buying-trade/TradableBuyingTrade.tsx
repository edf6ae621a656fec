import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { type Amount, formatCoinAmount } from '@/core/amounts';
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
import { BuyMore } from './BuyMore';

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

/** Nobody sells this amount. What is bought elsewhere in the market comes to the wallet, and nothing waits for it. */
export function useFoundNobody() {
  const { answered, loading, error, offersIds } = useSelector(selectQuickTrade);
  return !!answered && !loading && !error && offersIds.length === 0;
}

/** The best offers for the missing coin; once one is taken, the trade that brings it. */
export function TradableBuyingTrade({ coinCurrency, buyingAmount: missing, lastTrade, knownAt, ...purpose }: Props) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { loading } = useSelector(selectQuickTrade);
  const foundNobody = useFoundNobody();
  const [more, setMore] = useState(0);
  const buyingAmount = more > Number(missing) ? more : missing;
  const running = isBringingCoin(lastTrade) && lastTrade;
  const search = () => {
    const countryCode = getCurrentCountryCode(); // nobody can pay at the banks of another
    dispatch(findTargetOffers({ offerType: 'sell', coinCurrency, amount: buyingAmount, countryCode }));
  };
  useEffect(() => {
    if (!running) search();
  }, [buyingAmount, !running]);

  if (running) return <TradeItem one={{ ...running, known_at: knownAt }} stateGo={stateGo} />;
  const amountText = formatCoinAmount(missing, coinCurrency, {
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
      {foundNobody && <BuyMore coin={coinCurrency} amount={buyingAmount} onChoose={setMore} />}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16 },
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'center', gap: 12 },
});
