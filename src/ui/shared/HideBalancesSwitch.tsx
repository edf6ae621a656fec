import { useDispatch } from 'react-redux';
import { useIsBalanceHidden } from '@/core/accounts/hiding';
import { setHideBalance } from '@/features/wallet/dashboard/wallets/actions';
import { translate } from '@/i18n';
import type { AnyColor } from '../base/palette';
import { Icon } from '../classic/Icon';

/** Keeps what the user owns from people who look over their shoulder, and shows it again. */
export function HideBalancesSwitch({ color }: { color: AnyColor }) {
  const dispatch = useDispatch();
  const isHidden = useIsBalanceHidden();
  return (
    <Icon
      testID="hide-balance"
      icon={isHidden ? 'eye-slash' : 'eye'}
      size={18}
      color={color}
      accessibilityLabel={translate(isHidden ? 'wallet_show_balances' : 'wallet_hide_balances')}
      onClick={() => dispatch(setHideBalance({ hideBalance: !isHidden }))}
    />
  );
}
