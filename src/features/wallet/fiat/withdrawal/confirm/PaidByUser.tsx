/*
 * Holds the checkbox for being paid by another user and the hook that decides whether to offer it.
 * The choice itself lives in the parent, which gets the negated value on each press.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { getCountryCodesByCurrency } from '@/core/payment-accounts';
import { selectTestingFeatures } from '@/core/session';
import { translate } from '@/i18n';
import { CheckBox } from '@/ui/kit/CheckBox';
import { VText } from '@/ui/kit/VText';

/** Whether users pay each other's withdrawals in this money. */
export function useMayBePaidByUser(currency: string) {
  const countries = useServerEnv('p2p_fiat_allow_user_pick_fiat_withdrawal_enabled_countries');
  const features = useSelector(selectTestingFeatures);
  // A currency can belong to several countries, and one of them switched on is enough. While the
  // setting is missing, no country counts as open.
  const isOpen = getCountryCodesByCurrency(currency).some(country => countries?.[country]);
  // The testing feature opens the choice even where no country is switched on.
  return Boolean(isOpen || features?.p2p_fiat_allow_user_pick_fiat_withdrawal_enabled);
}

interface PaidByUserProps {
  isChosen: boolean;
  disabled: boolean;
  onChange(isChosen: boolean): void;
}

/** Another user sends the money instead of the exchange. */
export const PaidByUser = ({ isChosen, disabled, onChange }: PaidByUserProps) => (
  <View>
    <CheckBox
      testID="paid-by-user"
      checked={isChosen}
      disabled={disabled}
      title={translate('fiat_withdrawal_by_user')}
      onPress={() => onChange(!isChosen)}
    />
    <VText type="l4" color="text500">
      {translate('fiat_withdrawal_by_user_explained')}
    </VText>
  </View>
);
