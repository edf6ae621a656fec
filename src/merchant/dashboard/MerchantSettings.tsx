/*
 * Shows the merchant settings as an icon that opens a menu with a single entry, which goes to the
 * merchant profile. The icon is larger on large screens.
 */
import { useStateGo } from '@/core/app-state';
import { translate } from '@/i18n';
import { SelectDropdownIcon } from '@/ui/atoms/SelectDropdownIcon';
import { IconWithText } from '@/ui/components/IconWithText';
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
          // The target is a route type, so it must match the name under which that page is
          // registered.
          onClick: () => stateGo({ type: 'root.merchantProfile' }),
        },
      ]}
    />
  );
}
