import { displayCurrency, displayCurrencyName } from '@/core/amounts';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { Dropdown } from '@/ui/kit/Dropdown';
import { useFormValue } from './useFormValue';

/** "Tether USDT", but "XRP" once. */
const nameOf = (coin: string) => [...new Set([displayCurrencyName(coin), displayCurrency(coin)])].join(' ');

/** What is bought. */
export function CoinField() {
  const [coin, setCoin] = useFormValue('destination_coin');
  return (
    <Dropdown
      showSearch
      testID="destination-coin-select"
      size="lg"
      label={`${translate('recurring_buy_coin')}:`}
      options={COIN_CURRENCY_CONFIG.coin_currencies.map(value => ({
        value,
        label: <CoinIconWithText icon={value}>{nameOf(value)}</CoinIconWithText>,
      }))}
      value={coin}
      onSelect={setCoin}
    />
  );
}
