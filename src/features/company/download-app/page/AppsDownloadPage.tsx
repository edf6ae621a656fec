import { View } from 'react-native';
import { translate } from '@/i18n';
import { isMobileApp } from '@/platform/target';
import { VText } from '@/ui/kit/VText';
import { useStructuredData } from '../../useStructuredData';
import BlockDownloadApp from '..';

export function AppsDownloadPage() {
  useStructuredData('WebPage', translate('cano_title_root_apps_download'));
  return (
    <View style={{ paddingVertical: 24 }}>
      {isMobileApp ? (
        <VText type="l2" align="center">
          {translate('apps_already_here')}
        </VText>
      ) : (
        <BlockDownloadApp />
      )}
    </View>
  );
}
