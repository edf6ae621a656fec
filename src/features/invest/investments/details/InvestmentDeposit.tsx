import { View } from 'react-native';
import { displayCurrencyName } from '@/core/amounts';
import { CoinAddress } from '@/features/wallet/coin/deposit';
import { translate } from '@/i18n';
import { Loading } from '@/ui/classic/Loading';
import { VText } from '@/ui/kit/VText';
import type { InvestmentRecord } from '../records';

interface Props {
  investment: InvestmentRecord;
  counterCoin: string;
  /** What is missing, with its unit. */
  formattedAmount: string;
}

/** Where to send the missing coin, by which network, and how much of it. */
export const InvestmentDeposit = ({ formattedAmount, counterCoin, investment }: Props) => (
  <View style={{ gap: 16 }}>
    <VText testID="sending_amount" type="h5">
      {translate('sending_this_amount', { amount: formattedAmount })}
    </VText>
    <VText bold>{translate('to')}</VText>
    {investment.deposit_address ? (
      <CoinAddress
        address={investment.deposit_address}
        coinCurrency={counterCoin}
        coinName={displayCurrencyName(counterCoin)}
        currentAddressType={investment.deposit_address_type}
      />
    ) : (
      <Loading />
    )}
  </View>
);
