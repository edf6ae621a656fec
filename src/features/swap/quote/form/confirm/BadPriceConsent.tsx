import { translate } from '@/i18n';
import { CheckBox } from '@/ui/kit/CheckBox';

interface Props {
  isGiven: boolean;
  onChange(isGiven: boolean): void;
}

/** Nobody loses money to a bad price without having said that they know. */
export const BadPriceConsent = ({ isGiven, onChange }: Props) => (
  <CheckBox
    testID="agree-worse-price"
    checked={isGiven}
    title={translate('agree_to_swap_with_worse_price')}
    onPress={() => onChange(!isGiven)}
  />
);
