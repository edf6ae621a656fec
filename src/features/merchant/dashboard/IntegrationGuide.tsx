import { View } from 'react-native';
import { translate } from '@/i18n';
import { settings } from '@/platform/settings';
import { Message } from '@/ui/classic/Message';
import { ExternalLink } from '@/ui/shared/ExternalLink';

const guide = (path: string, name: string) => (
  <ExternalLink href={`${settings.DEVELOPER_DOCS_URL}/docs/payment-gateway/${path}`}>{name}</ExternalLink>
);

/** How a merchant's own website takes payments, where there is somebody who explains it. */
export const IntegrationGuide = () =>
  settings.DEVELOPER_DOCS_URL === '' ? null : (
    <View style={{ paddingBottom: 8 }}>
      <Message
        type="warning"
        message={translate('payment_gateway_integrate_guide', {
          apiLink: guide('libraries', 'Vantorix API'),
          pluginLink: guide('plugins/intro', 'Plug-in'),
        })}
      />
    </View>
  );
