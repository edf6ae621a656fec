/*
 * Moves a charge through its states by timers alone, without quotes, limits or a choice by the
 * payer. `pay` returns at once, and the shop gets its coin with the last timer.
 */
import Big from 'big.js';
import { service } from '../../core/service';
import { makers } from '../../swap/makers';
import type { Charge } from './charge';
import { chargeList } from './chargeList';

/** The exchange's own inhabitants pay what they are asked for, from wallets that nobody looks into. */
export const inhabitants = service(sandbox => {
  const { clock } = sandbox;
  const charges = chargeList(sandbox);
  return {
    // `after` is in ms, and the three timers count from this call: 2000 gives changes at 2000,
    // 3000 and 5000.
    pay(charge: Charge, after: number) {
      const { coin_currency, coin_amount, ref } = charge.facts;
      clock.after(after, () =>
        charges.change(charge, { payment_method: 'vantorix_coin_wallet', status: 'pre_processing' }),
      );
      clock.after(after + 1000, () => charges.change(charge, { status: 'processing' }));
      clock.after(after + 3000, () => {
        makers(sandbox).pay(charge.merchant.id, coin_currency, new Big(coin_amount), { type: 'merchant_charge', ref });
        charges.change(charge, { status: 'completed' });
      });
    },
  };
});
