import { type ReactNode, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { requestDevicePermission } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/records';
import { Spin } from '@/ui/kit/Spin';
import { NoCamera } from './NoCamera';

interface Props {
  /** Draws what the camera is for. It says so when the camera fails. */
  children(onFail: () => void): ReactNode;
}

/** Asks for the camera. Whoever refuses it, or has none, learns how to go on. A screen in the background lets go of it. */
export function CameraAccess({ children }: Props) {
  const isFocused = useContext(FocusedContext);
  const [status, setStatus] = useState<PermissionStatus>();
  const ask = () => {
    setStatus(undefined);
    // The phone can be asked again later when another dialog is open.
    requestDevicePermission('CAMERA').then(setStatus, () => setStatus('denied'));
  };
  useEffect(ask, []);
  if (status === undefined || !isFocused)
    return (
      <View style={styles.waiting}>
        <Spin size="large" />
      </View>
    );
  return status === 'granted' ? children(() => setStatus('unavailable')) : <NoCamera onRetry={ask} />;
}

const styles = StyleSheet.create({ waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
