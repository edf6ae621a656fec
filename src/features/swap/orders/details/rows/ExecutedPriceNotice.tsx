import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Amount } from '@/core/amounts';
import { selectShowPriceBeforeFeeEnabled } from '@/core/env';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { PriceRow } from './PriceRow';

interface Props {
  baseCoin: string;
  counterCoin: string;
  executedPriceAfterFee?: Amount | null;
}

/** Says whether a price of the pools holds the fee; where it does not, what it is with the fee. */
export function ExecutedPriceNotice({ executedPriceAfterFee: price, ...pair }: Props) {
  if (!useSelector(selectShowPriceBeforeFeeEnabled)) return <VText>{translate('price_included_fee')}</VText>;
  return (
    <View>
      <VText>{translate('price_excluded_fee')}</VText>
      {price && <PriceRow label={translate('price_include_fee_display')} price={price} {...pair} />}
    </View>
  );
}
