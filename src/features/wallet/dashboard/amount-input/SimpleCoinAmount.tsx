import type { Amount } from '@/core/amounts';
import { fieldEvent } from '@/ui/base/field/fieldEvent';
import { type AmountListener, CoinAmountField, type CoinAmountLook } from './CoinAmountField';
import { useAccountOfCoin } from './useAccountOfCoin';

interface SimpleCoinAmountProps extends CoinAmountLook {
  onChange?: AmountListener;
  /** The caller fills in the most itself: it alone knows what that is. */
  onClickMaxAmount?: () => void;
  withdrawalFee?: Amount;
}

/** An amount of a coin whose text the caller keeps. */
export function SimpleCoinAmount({
  onChange,
  onClickMaxAmount,
  coinCurrency,
  withdrawalFee,
  ...look
}: SimpleCoinAmountProps) {
  const { coin } = useAccountOfCoin({ coinCurrency, withdrawalFee });
  return (
    <CoinAmountField
      {...look}
      coin={coin}
      onChangeAmount={text => onChange?.(fieldEvent(look.name ?? look.id, text))}
      fillsMaxOnly
      onFill={() => onClickMaxAmount?.()}
    />
  );
}
