import { type Amount, formatUniAmount } from '@/core/amounts';
import { beforeValue } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { MarketField } from './MarketField';
import { quantityFault } from './rules';

interface QuantityFieldProps {
  label: string;
  /** No more than these, as a plain amount; nothing where there is no such limit, or none is known. */
  remainingQuantity?: Amount;
  nftName: string;
  onChangeText?(text: string): void;
}

/** How many NFTs. Only whole ones are traded; whoever types half a one reads so, and does not buy fifteen for 1.5. */
export function QuantityField({ label, remainingQuantity, nftName, onChangeText }: QuantityFieldProps) {
  const t = useArtuvoTranslate();
  const shownMost = formatUniAmount(remainingQuantity, nftName);
  return (
    <MarketField
      name="quantity"
      label={label}
      precision={2}
      validate={value => quantityFault(value, remainingQuantity, shownMost)}
      info={
        remainingQuantity !== undefined && (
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
