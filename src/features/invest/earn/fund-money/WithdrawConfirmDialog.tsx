/*
 * Words the withdrawal for the last confirmation, with amount and fund name.
 */
import { translate } from '@/i18n';
import { inCoin } from '../../coin-input';
import { ConfirmMove } from './ConfirmMove';
import type { ConfirmDialogProps } from './useMoney';

/**
 * What is left in answers is onConfirm and onClose, passed on unchanged.
 */
export const WithdrawConfirmDialog = ({ fund, coinAmount, ...answers }: ConfirmDialogProps) => (
  <ConfirmMove
    {...answers}
    body={translate('fund_confirm_withdrawal', { amount: inCoin(coinAmount, fund.coin_currency), fund: fund.name })}
  />
);
