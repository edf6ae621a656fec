/*
 * Offers the app downloads, or, inside the mobile app itself, a short text in place of the
 * download block.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { isMobileApp } from '@/platform/target';
import { VText } from '@/ui/kit/VText';
import BlockDownloadApp from '..';

export const AppsDownloadPage = () => (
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
