import { translate } from '@/i18n';
import { FrozenBalance } from './FrozenBalance';
import type { FrozenBalances } from './records';

interface Props {
  frozenBalances: FrozenBalances;
  fiatCurrency: string;
}

const wallets = { type: 'root.dashboard.wallets' };

/** Money that is on its way to a bank, and money of which nobody knows yet whose it is. */
export function FiatFrozenBalancesList({ frozenBalances, fiatCurrency }: Props) {
  const { pending_withdrawal_amount: leaving, locked_fiat_deposit_amount: unproved } =
    frozenBalances.fiat_frozen_balances ?? {};
  const shared = { currency: fiatCurrency, linkTo: wallets };
  return (
    <>
      <FrozenBalance {...shared} label={translate('pending_fiat_withdrawal_amount')} amount={leaving} />
      <FrozenBalance {...shared} label={translate('frozen_deposit_unproved')} amount={unproved} />
    </>
  );
}
