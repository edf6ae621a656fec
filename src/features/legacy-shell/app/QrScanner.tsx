/*
 * Asks for the camera when it is mounted, then shows either the picture or a text that there is no
 * camera. A code that was read goes to `onScan`, and the owner has to unmount the scanner, which
 * never closes itself.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CodeScanner } from '@/platform/CodeScanner';
import { requestDevicePermission } from '@/platform/permissions';
import { ScreenLayer } from '@/platform/ScreenLayer';
import { textOn } from '../core/colors';
import { useMainColor, useTexts } from '../core/hooks';

interface QrScannerProps {
  onScan(text: string): void;
  onClose(): void;
}

/** Reads a code with the camera for the page, over all of it. */
export function QrScanner({ onScan, onClose }: QrScannerProps) {
  // While "asked", only the cancel button is there, so the user can leave before the permission is
  // answered.
  const [camera, setCamera] = useState<'asked' | 'open' | 'refused'>('asked');
  const backgroundColor = useMainColor();
  const t = useTexts();
  const refuse = () => setCamera('refused');
  useEffect(() => {
    // Every answer but "granted" counts as refused, and so does a failed request, through the
    // second argument. It asks once per mount: closing and opening the scanner asks again.
    requestDevicePermission('CAMERA').then(answer => setCamera(answer === 'granted' ? 'open' : 'refused'), refuse);
  }, []);
  const color = textOn(backgroundColor);
  return (
    <ScreenLayer onBack={onClose}>
      <View role="dialog" aria-label="QR" tabIndex={-1} style={[styles.cover, { backgroundColor }]} testID="qr_scanner">
        {camera === 'open' && <CodeScanner style={styles.picture} onScan={onScan} onFail={refuse} />}
        {camera === 'refused' && <Text style={[styles.text, { color }]}>{t('no_camera')}</Text>}
        <Pressable role="button" onPress={onClose} style={styles.close}>
          <Text style={{ color }}>{t('button_cancel')}</Text>
        </Pressable>
      </View>
    </ScreenLayer>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  picture: { width: 282, height: 282 },
  text: { maxWidth: 282, textAlign: 'center' },
  close: { minHeight: 44, minWidth: 120, alignItems: 'center', justifyContent: 'center' },
});
