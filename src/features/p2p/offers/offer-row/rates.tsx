import { formatUniAmount } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import { translate } from '@/i18n';
import type { AnyColor } from '@/ui/base/palette';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { PlainText } from '@/ui/classic/PlainText';
import { useMdScreen } from '@/ui/kit/config/screens';
import { RichAmount } from '@/ui/shared/RichAmount';

interface RateProps {
  rate?: Amount | null;
  /** The money that the rate is in. */
  currency: string;
  colorSuffix?: AnyColor;
  currencyColor?: AnyColor;
}

const useRateSize = () => (useMdScreen() ? 18 : 16);

/** One large figure, in money or in a coin. */
export const ZorvRate = withComponentMemo(
  ({ rate, currency, colorSuffix, currencyColor, testID }: RateProps & { testID?: string }) => {
    const size = useRateSize();
    const isThere = formatUniAmount(rate, currency, { showEmptyString: true }) !== '';
    return (
      <PlainText bold size={size} color={colorSuffix} testID={testID}>
        {isThere ? <RichAmount amount={rate} currency={currency} currencyColor={currencyColor} /> : '--'}
      </PlainText>
    );
  },
  'ZorvRate',
);

interface FiatTokenRateProps extends RateProps {
  fiatToken: string;
  /** The money gets the token; else the token gets the money. */
  isAsk?: boolean;
}

/** What one of the exchange's own tokens of a currency costs or brings. */
export const FiatTokenRate = withComponentMemo(
  ({ rate, currency, fiatToken, colorSuffix, currencyColor, isAsk }: FiatTokenRateProps) => {
    const size = useRateSize();
    const money = (
      <RichAmount amount={rate} currency={currency} coinCurrency={fiatToken} currencyColor={currencyColor} />
    );
    const token = <RichAmount stripInsignificantZeros amount={1} currency={fiatToken} currencyColor={currencyColor} />;
    return (
      <PlainText bold size={size} color={colorSuffix}>
        {isAsk ? money : token}
        <PlainText italic normalWeight color={currencyColor}>
          {` ${translate(isAsk ? 'can_deposit' : 'can_withdraw')} `}
        </PlainText>
        {isAsk ? token : money}
      </PlainText>
    );
  },
  'FiatTokenRate',
);
