/*
 * Lets the user search the configured coins and pick the one to buy. The choice is kept in the
 * form under destination_coin, not in the field.
 */
import { coinLabel } from '@/core/amounts/coinLabel';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { translate, withColon } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { Dropdown } from '@/ui/kit/Dropdown';
import { useFormValue } from './useFormValue';

/** What is bought. */
export function CoinField() {
  // No fallback is passed, unlike in the day fields, so no coin is suggested here.
  const [coin, setCoin] = useFormValue('destination_coin');
  return (
    <Dropdown
      showSearch
      testID="destination-coin-select"
      size="lg"
      label={withColon(translate('recurring_buy_coin'))}
      options={COIN_CURRENCY_CONFIG.coin_currencies.map(value => ({
        value,
        label: <CoinIconWithText icon={value}>{coinLabel(value)}</CoinIconWithText>,
      }))}
      value={coin}
      onSelect={setCoin}
    />
  );
}
