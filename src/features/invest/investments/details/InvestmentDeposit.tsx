/*
 * Turns what an investment is short of into an instruction to deposit. What is already on its way
 * is taken off first, then the rest is fitted to what the network accepts. A restricted coin or
 * network ends in a red notice with no address. Once nothing is lacking, the amount and the
 * heading go, while arriving coins and the address stay in view.
 */
import { View } from 'react-native';
import { displayCurrencyName } from '@/core/amounts';
import { CoinAddress } from '@/features/wallet/coin/deposit';
import { amountToSend, getCoinMinDepositFromLayer, minDepositNotice } from '@/features/wallet/coin/networks';
import { ArrivingCoins, useStillLacking } from '@/features/wallet/dashboard/histories/coin-deposits';
import { closedForDeposit, isCoinRestricted } from '@/features/wallet/dashboard/networks';
import { translate } from '@/i18n';
import { Loading } from '@/ui/classic/Loading';
import { VText } from '@/ui/kit/VText';
import { inFull } from '../figures';
import type { InvestmentRecord } from '../records';

interface Props {
  investment: InvestmentRecord;
  counterCoin: string;
  missing: number;
}

/** Where to send the missing coin, by which network, and how much of it. */
export function InvestmentDeposit({ missing, counterCoin, investment }: Props) {
  // Missing 680 with 600 on its way leaves 80 to send. React needs the same hooks at each render,
  // so this stays above the early return.
  const lacking = useStillLacking(missing, counterCoin);
  // Nobody is told to send what can't arrive.
  if (isCoinRestricted(counterCoin, 'deposit', investment.deposit_address_type))
    return (
      <VText color="red500">
        {translate('deposit_closed', { coin: closedForDeposit(counterCoin, investment.deposit_address_type) })}
      </VText>
    );
  // The amount shown can exceed what is lacking: 0.4 USDT becomes 1 where the network's minimum is
  // 1. Loading holds the place of the address until the record has one.
  return (
    <View style={{ gap: 16 }}>
      <View>
        {lacking > 0 && (
          <VText testID="sending_amount" type="h5">
            {translate('sending_this_amount', {
              amount: inFull(amountToSend(lacking, counterCoin, investment.deposit_address_type), counterCoin),
            })}
          </VText>
        )}
        <ArrivingCoins coinCurrency={counterCoin} onlyComing />
      </View>
      {lacking > 0 &&
        lacking < getCoinMinDepositFromLayer(counterCoin, investment.deposit_address_type) &&
        minDepositNotice(counterCoin, investment.deposit_address_type)}
      {lacking > 0 && <VText bold>{translate('withdraw_to')}</VText>}
      {investment.deposit_address ? (
        <CoinAddress
          address={investment.deposit_address}
          coinCurrency={counterCoin}
          coinName={displayCurrencyName(counterCoin)}
          currentAddressType={investment.deposit_address_type}
        />
      ) : (
        <Loading />
      )}
    </View>
  );
}
