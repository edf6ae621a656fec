import { formatFixedNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { liquidatedLossPercentage } from '../../figures';

/** How far the price may fall before the exchange takes its loan back. */
export const LiquidationWarning = ({ marginLeverage }: { marginLeverage: number }) =>
  translate('investment_liquidited_loss_warning', {
    liquidatedLossPercentage: formatFixedNumber(liquidatedLossPercentage(marginLeverage), undefined, 0),
  });
