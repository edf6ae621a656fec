/*
 * Shows a guide and hands the text of a scanned code to `onScan`. Where the host offers
 * `scanCode`, the scan runs there and this side shows only the guide and a button to start again.
 * Otherwise the camera permission is asked for through the store, and the scanner is mounted once
 * it is granted.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { PermissionType, selectPermissionStatus } from '@/core/app-state';
import { DevicePermissionActions } from '@/core/app-state/actions';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n/translate';
import { CodeScanner } from '@/platform/CodeScanner';
import { host } from '@/platform/host';
import type { AnyColor } from '../base/palette';
import { Button } from '../kit/Button';
import { VText } from '../kit/VText';

interface Props {
  /** What to point the camera at. */
  guide: string;
  onScan(text: string): void;
  /** A screen in the background lets go of the camera. */
  isActive?: boolean;
  color?: AnyColor;
}

/** Reads QR codes: with the phone app around the page where that can, else by itself. */
export const CodeReader = (props: Props) => (host.scanCode ? <PhoneReader {...props} /> : <CameraReader {...props} />);

function PhoneReader({ guide, onScan, color }: Props) {
  // `void` drops the promise, since an effect may return nothing but a cleanup function.
  const scan = () => void host.scanCode?.().then(onScan);
  // Starts one scan on mount; the empty list keeps later renders from starting more. This first
  // scan reports to the `onScan` of the first render, the button to the current one.
  useEffect(scan, []);
  return (
    <View style={styles.box}>
      <VText align="center" color={color}>
        {guide}
      </VText>
      <Button type="light" title={translate('ui_try_again')} onPress={scan} />
    </View>
  );
}

/** Looks through the camera, once it may. */
function CameraReader({ guide, onScan, isActive = true, color }: Props) {
  const dispatch = useDispatch();
  const status = useSelector((state: RootState) => selectPermissionStatus(state, PermissionType.CAMERA));
  // Kept apart from the permission, because the scanner can fail though the camera is granted. A
  // failure unmounts the scanner, and asking again clears it, so a granted camera gets a new one.
  const [hasFailed, setFailed] = useState(false);
  const ask = () => {
    setFailed(false);
    dispatch(DevicePermissionActions.requestPermission.request(PermissionType.CAMERA));
  };
  useEffect(ask, []);
  // Any other status that is not granted leaves the box empty with the guide below it and no
  // button.
  const isRefused = hasFailed || status === 'blocked' || status === 'unavailable';
  return (
    <View style={styles.box}>
      <View style={styles.picture}>
        {status === 'granted' && !hasFailed && (
          <CodeScanner isActive={isActive} onScan={onScan} onFail={() => setFailed(true)} />
        )}
      </View>
      <VText align="center" color={color}>
        {isRefused ? translate('qr_no_camera') : guide}
      </VText>
      {isRefused && <Button type="light" title={translate('ui_try_again')} onPress={ask} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 16 },
  // Seen on light and on dark.
  picture: { width: 282, height: 282, borderRadius: 4, overflow: 'hidden', backgroundColor: 'rgba(133,127,140,0.2)' },
});
