/*
 * Shows at which rate another coin pays the charge and, when the charge says how long that holds,
 * a countdown that calls onNewRate at its end. The timer is keyed by known_at, so a charge known
 * anew starts a new countdown.
 */
import { useState } from 'react';
import { displayCurrency, divide } from '@/core/amounts';
import { beforeValue, translate } from '@/i18n';
import { useTimeLeft } from '@/ui/base/timers';
import { VText } from '@/ui/kit/VText';
import { amountIn, amountText, payingCoin } from '../../received';
import type { MerchantCharge } from '../records';

interface Props {
  charge: MerchantCharge;
  /** The one that was chosen for the charge when absent. */
  coin?: string;
  onNewRate(): void;
}

/** At which price another coin pays the charge, and for how long that holds. */
export function SwapRate({ charge, coin = payingCoin(charge), onNewRate }: Props) {
  const { coin_currency, coin_amount, equivalent_coin_amounts_recalculation_remaining_seconds: seconds } = charge;
  const names = { source_coin: displayCurrency(coin), destination_coin: displayCurrency(coin_currency) };
  // A charge of 25 USDT that costs 0.0005 BTC gives 25 / 0.0005 = 50,000, told as 1 BTC = 50,000
  // USDT.
  const rate = divide(coin_amount, amountIn(charge, coin));
  return (
    <>
      <VText type="l5" color="text600">{`(${translate('swap_fee_included', names)})`}</VText>
      <VText type="l5" color="text600">
        {beforeValue(translate('swap_rate'))}
        <VText bold>1</VText>
        {`\u00a0${names.source_coin}\u00a0=\u00a0${amountText(rate, coin_currency)}`}
      </VText>
      {seconds !== undefined && (
        <SwapRateRefreshCountDownTimer
          key={charge.known_at}
          remainingSeconds={seconds}
          knownAt={charge.known_at}
          onComplete={onNewRate}
        />
      )}
    </>
  );
}

interface TimerProps {
  remainingSeconds: number;
  knownAt?: number;
  onComplete(): void;
}

function SwapRateRefreshCountDownTimer({ remainingSeconds, knownAt = Date.now(), onComplete }: TimerProps) {
  // Takes off the time since the charge became known: 42 seconds, known 10 seconds ago, leave
  // 32,000 ms, and a rate already over leaves 0. Kept in state so that a later render doesn't
  // shorten the time twice.
  const [left] = useState(() => Math.max(0, knownAt + remainingSeconds * 1000 - Date.now()));
  const seconds = Math.ceil(useTimeLeft(left, { onComplete }) / 1000);
  return (
    <VText type="l5" color="text600">
      {translate('merchant_new_rate_in', { seconds: String(seconds) })}
    </VText>
  );
}
