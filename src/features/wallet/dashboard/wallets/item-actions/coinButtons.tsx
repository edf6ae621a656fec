/*
 * Holds the wallet buttons that exist for coins: deposit, withdrawal and the way to the kovra
 * landing page. Deposit hands its choice to the caller, while the other two change the route
 * themselves. Withdrawal may ask for the way of sending first, and then the route changes from
 * inside the sheet.
 */
import { useState } from 'react';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import type { SideViewPayload } from '../records';
import { useCheckIsOperationDisabled } from '../rules';
import { ActionButton } from './ActionButton';
import { WithdrawCoinSheet } from './WithdrawCoinSheet';

interface Props {
  currency: string;
}

export const CoinDepositButton = ({ currency, onClick }: Props & { onClick(choice: SideViewPayload): void }) => (
  <ActionButton
    testID={`deposit-${currency}`}
    label={translate('deposit')}
    icon="download"
    type="primary"
    disabled={useCheckIsOperationDisabled()('deposit', currency)}
    handleAction={() => onClick({ currency, actionType: 'deposit', currencyType: 'coin' })}
  />
);

/** Never off: some network may be closed for the coin, and the form knows which. */
export function CoinWithdrawButton({ currency }: Props) {
  const stateGo = useStateGo();
  const [show, setShow] = useState(false);
  // Either switch is enough. With the server setting off and the user's testing feature on, the
  // sheet still opens; with both off or not there, a press goes straight to the form, without a
  // withdrawalType in the query.
  const isNewFlow = useServerEnv('coin_withdrawal_new_url_enabled');
  const isTester = useCurrentUser()?.testing_features?.coin_withdrawal_new_url_enabled;
  const withdraw = () =>
    isNewFlow || isTester
      ? setShow(true)
      : stateGo({ type: 'root.withdrawalCoin', payload: { coinCurrency: currency } });
  // The sheet shares this button's show state: a press sets it to true, and choosing a way or
  // closing the sheet sets it back to false.
  return (
    <ActionButton testID={`withdraw-${currency}`} label={translate('withdraw')} icon="upload" handleAction={withdraw}>
      <WithdrawCoinSheet {...{ currency, show, setShow }} />
    </ActionButton>
  );
}

export function MineKovraButton() {
  const stateGo = useStateGo();
  return (
    <ActionButton
      testID="kovra-mining"
      label={translate('mine_kovra')}
      icon="reward"
      type="primary"
      handleAction={() => stateGo({ type: 'root.landing', payload: { mode: 'kovra' } })}
    />
  );
}
