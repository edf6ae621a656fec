import { CameraView } from 'expo-camera';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { CodeScannerProps } from './codeScannerRecord';

/** What the camera sees, looked through for QR codes. The permission for the camera must be there already. */
export function CodeScanner({ onScan, onFail, isActive = true, style }: CodeScannerProps) {
  const last = useRef('');
  if (!isActive) return null;
  return (
    <CameraView
      style={[styles.camera, style]}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => {
        if (data === last.current) return;
        last.current = data;
        onScan(data);
      }}
      onMountError={({ message }) => onFail?.(new Error(message))}
    />
  );
}

const styles = StyleSheet.create({ camera: { flex: 1 } });
