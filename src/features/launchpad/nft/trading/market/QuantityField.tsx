import { type Amount, formatUniAmount } from '@/core/amounts';
import { beforeValue } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { MarketField } from './MarketField';
import { quantityFault } from './rules';

interface QuantityFieldProps {
  label: string;
  /** How many there are, as a plain amount. */
  remainingQuantity?: Amount;
  /** No more than these. */
  shouldCheckRemaining?: boolean;
  nftName: string;
  onChangeText?(text: string): void;
}

/** How many NFTs. Only whole ones are traded; whoever types half a one reads so, and does not buy fifteen for 1.5. */
export function QuantityField({
  label,
  remainingQuantity = 0,
  shouldCheckRemaining,
  nftName,
  onChangeText,
}: QuantityFieldProps) {
  const t = useArtuvoTranslate();
  const shownMost = formatUniAmount(remainingQuantity, nftName);
  return (
    <MarketField
      name="quantity"
      label={label}
      precision={2}
      validate={value => quantityFault(value, shouldCheckRemaining ? remainingQuantity : undefined, shownMost)}
      info={
        shouldCheckRemaining && (
          <>
            {beforeValue(t('project.classification.nft-amount'))}
            <VText bold>{shownMost}</VText> NFT
          </>
        )
      }
      onChangeText={onChangeText}
    />
  );
}
