/*
 * Works out how much an investment still lacks and offers two tabs to get it, a trade or a
 * deposit. The gap is computed from the available balance at each render; once it is closed, the
 * warning goes and a line saying so takes the place of the chosen tab's content. Which tab is open
 * is kept in the address on the web and in local state on phones.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCoinAccount } from '@/core/accounts';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { isBringingCoin, TradableBuyingTrade, useFoundNobody } from '@/features/p2p/my-trades/buying-trade';
import { useLiveBalances } from '@/features/wallet/dashboard/wallets';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Tabs } from '@/ui/classic/Tabs';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { inFull, missingAmount } from '../figures';
import type { InvestmentRecord } from '../records';
import { InvestmentDeposit } from './InvestmentDeposit';

interface Props {
  investment: InvestmentRecord;
  /** How the user wants to get the missing coin. */
  way: 'trade' | 'deposit';
}

/** What an investment lacks before it can start, and two ways to get it. */
export function InvestmentFunding({ investment, way: addressed }: Props) {
  // On phones every address is a screen of its own; there a tab must not be one.
  const [chosen, setChosen] = useState(addressed);
  // On the web the address alone decides, and chosen keeps its first value unused. On phones the
  // address gives just that first value.
  const way = isNativeApp ? chosen : addressed;
  const stateGo = useStateGo();
  const counterCoin = useServerEnv('invest_counter_coin', '');
  useLiveBalances(false);
  const account = useCoinAccount(counterCoin);
  const foundNobody = useFoundNobody();
  // Without the account the balance is unknown, and counting it as 0 would ask for the whole
  // amount. This return has to stay below the last hook.
  if (!account) return <Skeleton rows={2} />;
  // An investment of 1000 with 320 available is missing 680.
  const missing = missingAmount(investment, account.available_balance);
  const isShort = missing > 0;
  // Only for a trade that is opened from here.
  const waitsForTrade = way === 'trade' && (isBringingCoin(investment.trade_with_role) || !foundNobody);
  // The second sentence of the warning follows waitsForTrade. On the deposit tab it is always the
  // one about late money; on the trade tab that one appears when no trade is bringing the coin and
  // the search found nobody.
  return (
    <>
      {isShort && (
        <AlertSection type="warning" hideCloseBtn>
          <View style={styles.warning}>
            <VText>
              {translate('not_enough_usdt_to_start_investment_msg', { formattedAmount: inFull(missing, counterCoin) })}
            </VText>
            <VText>{translate(waitsForTrade ? 'investment_waits_for_trade' : 'investment_money_late')}</VText>
          </View>
        </AlertSection>
      )}
      <Card style={styles.ways}>
        <Tabs<Props['way']>
          items={[
            { value: 'trade', text: translate('buy') },
            { value: 'deposit', text: translate('deposit') },
          ]}
          value={way}
          onChange={value => {
            if (isNativeApp) return setChosen(value);
            // The choice comes back through the route: the page reads usdt_getting_method and
            // hands it down as way. The ref must go along, or the address would no longer name
            // this investment.
            const payload = { ref: investment.ref, usdt_getting_method: value, noScrollTop: true };
            stateGo({ type: 'root.investmentDetails', payload });
          }}
        />
        {!isShort && <VText color="text600">{translate('investment_covered')}</VText>}
        {isShort && way === 'deposit' && <InvestmentDeposit {...{ counterCoin, investment, missing }} />}
        {isShort && way === 'trade' && (
          <TradableBuyingTrade
            coinCurrency={counterCoin}
            buyingAmount={missing}
            investmentId={investment.id}
            lastTrade={investment.trade_with_role}
            knownAt={investment.known_at}
          />
        )}
      </Card>
    </>
  );
}

/**
 * flexShrink lets the sentences wrap inside the alert.
 */
const styles = StyleSheet.create({ ways: { gap: 16 }, warning: { gap: 4, flexShrink: 1 } });
