import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { sendMessageToWebViewAction } from '../bridge/actions';
import { TestButtons } from '../frame';

const SAMPLE_ADDRESS = 'bitcoin:1BoatSLRHtKNngkdXEeobR76b53LETtpyT';
const UNTIL_SCANNED = 2000;
/** What the answer begins with, in place of a call of the page. */
const CALL = 'actionWithId';

interface TestPanelProps {
  /** Opens the scanner for this call, as if the page had made it. */
  onOpenScanner(call: string): void;
  onScan(text: string, call: string): void;
  onRemount(): void;
}

/** Plays what automatic tests cannot do by hand. Only in the test environment. */
export function TestPanel({ onOpenScanner, onScan, onRemount }: TestPanelProps) {
  const dispatch = useDispatch();
  const [scanned, setScanned] = useState('');
  const scan = () => {
    onOpenScanner(CALL);
    setTimeout(() => {
      setScanned(SAMPLE_ADDRESS);
      onScan(SAMPLE_ADDRESS, CALL);
    }, UNTIL_SCANNED);
  };
  return (
    <View style={styles.panel} testID="TestingButtons">
      <Text testID="scan_qr" onPress={scan}>
        Test Scan QR
      </Text>
      <Text testID="qr_result">{scanned}</Text>
      <Text testID="break_jstorage" onPress={() => void dispatch(sendMessageToWebViewAction('BREAK_JSTORAGE:1'))}>
        Break JStorage
      </Text>
      <Text testID="rerender_webview" onPress={onRemount}>
        Re-Render WebView
      </Text>
      <TestButtons />
    </View>
  );
}

const styles = StyleSheet.create({ panel: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 4 } });
