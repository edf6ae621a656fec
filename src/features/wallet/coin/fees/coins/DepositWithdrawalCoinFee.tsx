import { getMinDeposits, getMinWithdrawals } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { FeeSection } from '../FeeSection';
import { P2PFeeCoinDetails } from './P2PFeeCoinDetails';

/** What it costs to bring coins in and to send them out. */
export const DepositWithdrawalCoinFee = ({ sortedOrder }: { sortedOrder: number }) => (
  <FeeSection sortedOrder={sortedOrder} title={translate('deposit_or_withdraw_coin')}>
    <P2PFeeCoinDetails
      testID="coin-deposit-fees"
      title={translate('deposit_fee_each_coin')}
      details={getMinDeposits()}
      fees={useServerEnv('deposit_fees')}
    />
    <P2PFeeCoinDetails
      testID="coin-withdrawal-fees"
      title={translate('withdrawal_fee_each_coin')}
      details={getMinWithdrawals()}
      fees={useServerEnv('withdraw_fees')}
      percentageFees={useServerEnv('withdrawal_fee_percentages')}
      note={translate('withdrawal_fee_varies_by_blockchain_networks_status')}
      isWithdrawal
    />
  </FeeSection>
);
