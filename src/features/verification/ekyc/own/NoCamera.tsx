import { View } from 'react-native';
import { translate } from '@/i18n';
import { openAppSettings } from '@/platform/appSettings';
import { Button } from '@/ui/kit/Button';
import { AnotherWay } from './AnotherWay';
import { EkycAbsoluteView } from './EkycAbsoluteView';
import { StepCard } from './StepCard';

/** Nobody has to show us anything by camera: there are other ways. */
export const NoCamera = ({ onRetry }: { onRetry(): void }) => (
  <EkycAbsoluteView
    footerComponent={
      <View style={{ gap: 8 }}>
        <Button fullWidth title={translate('ui_try_again')} onPress={onRetry} />
        <AnotherWay />
      </View>
    }
  >
    <StepCard title={translate('ekyc_no_camera')} description={translate('ekyc_no_camera_help')}>
      {openAppSettings && (
        <Button type="light" size="small" title={translate('ekyc_open_settings')} onPress={openAppSettings} />
      )}
    </StepCard>
  </EkycAbsoluteView>
);
