import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { IconWithText } from '@/ui/classic/IconWithText';
import { SelectDropdownIcon } from '@/ui/classic/SelectDropdownIcon';
import { useLgScreen } from '@/ui/kit/config/screens';

export function MerchantSettings() {
  const stateGo = useStateGo();
  const isLarge = useLgScreen();
  return (
    <SelectDropdownIcon
      testID="merchant-settings"
      alignRight
      size={isLarge ? 'lg' : 'xs'}
      toggleProps={{ icon: 'settings', accessibilityLabel: translate('merchant_settings') }}
      items={[
        {
          label: (
            <IconWithText icon="profile" iconProps={{ size: 16 }}>
              {translate('merchant_profile')}
            </IconWithText>
          ),
          onClick: () => stateGo({ type: 'root.merchantProfile' }),
        },
      ]}
    />
  );
}
