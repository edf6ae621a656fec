import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { PermissionType, selectPermissionStatus } from '@/core/app-state';
import { DevicePermissionActions } from '@/core/app-state/actions';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { CodeScanner } from '@/platform/CodeScanner';
import { isTestEnv } from '@/platform/target';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { handleOpenLink, isUsableLink } from './openScannedLink';
import { getTestLink } from './paymentLink';
import { ScanErrorDialog, type ScanErrorHandle } from './ScanErrorDialog';

const { requestPermission } = DevicePermissionActions;

/** Looks through the camera for a code of the exchange and opens what it leads to. */
export function QrReaderBox({ isActive }: { isActive: boolean }) {
  const dispatch = useDispatch();
  const status = useSelector((state: RootState) => selectPermissionStatus(state, PermissionType.CAMERA));
  const [hasFailed, setFailed] = useState(false);
  const problem = useRef<ScanErrorHandle>(null);

  const ask = () => {
    setFailed(false);
    dispatch(requestPermission.request(PermissionType.CAMERA));
  };
  useEffect(ask, []);

  const scan = async (text: string) => {
    if (await isUsableLink(text)) handleOpenLink(dispatch, text);
    else problem.current?.show();
  };

  const isRefused = hasFailed || status === 'blocked' || status === 'unavailable';
  return (
    <View style={styles.box}>
      <View style={styles.picture}>
        {status === 'granted' && !hasFailed && (
          <CodeScanner isActive={isActive} onScan={text => void scan(text)} onFail={() => setFailed(true)} />
        )}
      </View>
      <VText align="center" color="white">
        {translate(isRefused ? 'qr_no_camera' : 'qr_point_at_code')}
      </VText>
      {isRefused && <Button type="light" title={translate('ui_try_again')} onPress={ask} />}
      {isTestEnv && (
        <Button type="text" title="Test" testID="qr-test-link" onPress={() => void getTestLink().then(scan)} />
      )}
      <ScanErrorDialog ref={problem} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 16 },
  picture: {
    width: 282,
    height: 282,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: 'rgba(255,255,255,0.08)',
  },
});
