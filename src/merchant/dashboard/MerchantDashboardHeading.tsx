/*
 * Shows the top of the merchant dashboard: icon, title, a settings menu that leads to the merchant
 * profile, and a guide to integrating payments. The guide depends on a setting and is left out
 * when no address for the developer docs is configured.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/app-state';
import { translate } from '@/i18n';
import { settings } from '@/platform/settings';
import { SelectDropdownIcon } from '@/ui/atoms/SelectDropdownIcon';
import { Icon } from '@/ui/components/Icon';
import { IconWithText } from '@/ui/components/IconWithText';
import { Message } from '@/ui/components/Message';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';

/**
 * There are no props, so memo keeps a parent's render from reaching this heading. It renders again
 * when its own hooks report a change, such as another screen size.
 */
export const MerchantDashboardHeading = memo(function MerchantDashboardHeading() {
  const stateGo = useStateGo();
  const isLarge = useLgScreen();
  return (
    <View style={styles.heading}>
      <View style={styles.line}>
        <Icon icon="merchant-charge" size={36} />
        <VText heading={1} type="h3" style={styles.title}>
          {translate('merchant')}
        </VText>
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
      </View>
      {settings.DEVELOPER_DOCS_URL !== '' && <IntegrationGuide />}
    </View>
  );
});

/**
 * The links go into translate as elements, so each translation decides where they stand in the
 * sentence. The path is joined on with a slash: 'libraries' ends up as
 * /docs/payment-gateway/libraries after the configured address, which therefore must not end in a
 * slash itself.
 */
const IntegrationGuide = () => {
  const guide = (path: string, name: string) => (
    <ExternalLink href={`${settings.DEVELOPER_DOCS_URL}/docs/payment-gateway/${path}`}>{name}</ExternalLink>
  );
  return (
    <Message
      type="warning"
      message={translate('payment_gateway_integrate_guide', {
        apiLink: guide('libraries', 'Vantorix API'),
        pluginLink: guide('plugins/intro', 'Plug-in'),
      })}
    />
  );
};

/**
 * The title takes up the free width, which pushes the settings menu to the far edge.
 */
const styles = StyleSheet.create({
  heading: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
