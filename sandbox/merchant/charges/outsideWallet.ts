import Big from 'big.js';
import { service } from '../../core/service';
import { arrivedCoins, minimumOf } from '../../wallet/arrivedCoins';
import { networksOf, ownAddresses } from '../../wallet/ownAddresses';
import { type Charge, isWaiting, payingCoin } from './charge';
import { chargeQuotes } from './quotes';

/** Until the coin can be seen, in ms. Its network needs ten seconds more to confirm it. */
const ON_ITS_WAY = 10_000;

/** The payer's wallet elsewhere: it sends what a charge still lacks, or another part of it if the operator says so. */
export const outsideWallet = service(sandbox => {
  const { clock } = sandbox;
  const underWay = new WeakSet<Charge>();
  let nextPart = 100;

  return {
    /** Of the next payment, in percent. */
    sendNext(percent: number) {
      nextPart = percent;
    },
    send(charge: Charge) {
      const { payer, facts } = charge;
      if (!payer || underWay.has(charge) || !isWaiting(charge) || facts.payment_method !== 'deposit_coin') return;
      const coin = payingCoin(charge);
      const part = nextPart;
      nextPart = 100;
      underWay.add(charge);
      if (part === 0) return; // nor when its payer says that it was sent
      clock.after(ON_ITS_WAY, () => {
        const missing = chargeQuotes(sandbox).needed(charge).minus(charge.facts.received_coin_amount);
        const [place] = ownAddresses(sandbox).of(payer, coin);
        const isWanted = charge.facts.payment_method === 'deposit_coin' && payingCoin(charge) === coin;
        if (!place || !isWanted || missing.lte(0)) return void underWay.delete(charge);
        const network = networksOf(coin).length > 1 ? place.type : undefined;
        const least = new Big(minimumOf(coin, network));
        const asked = missing.lt(least) ? least : missing;
        const digits = asked.toFixed().split('.')[1]?.length ?? 2;
        const amount = asked.times(part).div(100).round(Math.max(digits, 2), Big.roundDown);
        arrivedCoins(sandbox).receive(payer, {
          coin,
          amount,
          address: place.address,
          network,
        });
        clock.after(ON_ITS_WAY, () => underWay.delete(charge));
      });
    },
  };
});
