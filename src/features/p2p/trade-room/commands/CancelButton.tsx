import { translate } from '@/i18n';
import type { AnyColor } from '@/ui/base/palette';
import { Button, type ButtonProps } from '@/ui/kit/Button';
import { mustNotPay } from '../now/situation';
import type { TradeWithRole } from '../records';
import { statusInArray } from './statusInArray';

/** Sending money to somebody else has words of its own for some buttons: they stand under keys that begin so. */
export const prefixOf = ({ payment_method }: TradeWithRole) => (payment_method === 'remittance' ? 'remittance_' : '');
type CustomPrefix = ReturnType<typeof prefixOf>;

interface CancelButtonProps extends Pick<ButtonProps, 'type' | 'backgroundColor'> {
  customPrefix: CustomPrefix;
  tradeProcessing: boolean;
  titleColor?: AnyColor;
  handleOpenCancelTradePopup(): void;
}

export const CancelButton = ({
  customPrefix,
  tradeProcessing,
  titleColor,
  handleOpenCancelTradePopup,
  ...look
}: CancelButtonProps) => (
  <Button
    {...look}
    testID="btn-cancel-trade"
    size="large"
    fullWidth
    paddingHorizontal="2x"
    title={translate(`${customPrefix}trade_cancel`)}
    titleProps={{ type: 'l3', color: titleColor, bold: titleColor !== 'text600' }}
    disabled={tradeProcessing}
    onPress={handleOpenCancelTradePopup}
  />
);

interface CommandCancelButtonProps
  extends Pick<CancelButtonProps, 'customPrefix' | 'tradeProcessing' | 'handleOpenCancelTradePopup'> {
  tradeWithRole: TradeWithRole;
  canBePaid: boolean;
}

/** The way out of a trade. It keeps to the background: once the money is sent, it is the wrong button. */
export function CommandCancelButton({ tradeWithRole, canBePaid, ...props }: CommandCancelButtonProps) {
  const { use_fiat_deposit, trade } = tradeWithRole;
  const isStatusIn = statusInArray(trade.status);
  const hasGround = isStatusIn(['paid']) || mustNotPay(tradeWithRole);
  const isLight = (use_fiat_deposit || !canBePaid) && !isStatusIn(['awaiting', 'awaiting_fiat', 'paid']);
  return (
    <CancelButton
      {...props}
      titleColor={hasGround ? 'violet800' : 'text600'}
      type={isLight ? 'light' : undefined}
      backgroundColor={hasGround ? 'violet50' : 'transparent'}
    />
  );
}
