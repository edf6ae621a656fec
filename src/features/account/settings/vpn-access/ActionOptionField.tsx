/*
 * Offers the choice between any address and listed ones as a radio group. It keeps no state: the
 * parent passes the value and hears of a change.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { Radio } from '@/ui/classic/Radio';

const options = [
  { value: 'any', label: 'allow_access_from_any_ips', testID: 'vpn-any-ips' },
  { value: 'input', label: 'allow_access_from_these_ips', testID: 'vpn-specific-ips' },
] as const;

/**
 * Derived from the list above, so a new option there widens the type by itself.
 */
export type ActiveOption = (typeof options)[number]['value'];

interface Props {
  value: ActiveOption;
  onChange: (value: ActiveOption) => void;
}

export const ActionOptionField = ({ value, onChange }: Props) => (
  <View role="radiogroup" aria-label={translate('vpn_access')}>
    {options.map(option => (
      <Radio
        key={option.value}
        value={option.value}
        testID={option.testID}
        label={translate(option.label)}
        selected={option.value === value}
        onClick={onChange}
      />
    ))}
  </View>
);
