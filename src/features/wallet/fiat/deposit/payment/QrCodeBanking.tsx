/*
 * Shows a transfer as a QR code that can be opened and hidden, and keeps that choice on the
 * device. The stored choice is read once after mounting; until it arrives the code stays hidden. A
 * press changes the screen at once and is stored without waiting, so that the next mounted code
 * can start from it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { saveDrawing } from '@/platform/saveDrawing';
import { isWeb } from '@/platform/target';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { ZorvQR } from '@/ui/media/ZorvQR';
import { getQrCodeBankingStatus, setQrCodeBankingStatus } from './qrCodeBankingStatus';

/**
 * Ties the drawing to its download: ZorvQR and saveDrawing must get the same id.
 */
const CODE = 'qr-code-banking';

/** The whole transfer as a code for a banking app. Who once put it away finds it so at the next deposit. */
export function QrCodeBanking({ value }: { value: string }) {
  const isLgScreen = useLgScreen();
  // Undefined means that nothing is chosen yet. Starting with false would look like a choice, and
  // the stored status would then be ignored.
  const [showQR, setShown] = useState<boolean>();
  // If the user opens the code before the read ends, chosen is already true and a stored 'closed'
  // changes nothing. A failed read arrives as 'closed', so there is no rejection from storage to
  // handle here.
  useEffect(() => {
    // Whoever was faster than the device has chosen anew.
    void getQrCodeBankingStatus().then(status => setShown(chosen => chosen ?? status === 'opened'));
  }, []);
  // A failed write is reported by setQrCodeBankingStatus and does not undo what the screen shows.
  const handleShowQR = (open: boolean) => {
    setShown(open);
    setQrCodeBankingStatus(open ? 'opened' : 'closed');
  };
  return (
    <Card testID="qr-code-banking-block">
      <View style={styles.title}>
        <VText type="h6" heading={2} title={translate('fiat_deposit_scan')} />
        <Button
          type="text"
          size="small"
          paddingHorizontal="0"
          title={translate(showQR ? 'fiat_deposit_hide_code' : 'fiat_deposit_show_code')}
          onPress={() => handleShowQR(!showQR)}
        />
      </View>
      {showQR && (
        <View style={styles.content}>
          <ZorvQR sm={!isLgScreen} id={CODE} text={value} />
          <View style={styles.words}>
            {translate('pay_qr_code_instruction')}
            {isWeb && saveDrawing && (
              <Button
                type="light"
                size="small"
                title={translate('download')}
                onPress={() => void saveDrawing?.(CODE, 'qrcode')}
              />
            )}
          </View>
        </View>
      )}
    </Card>
  );
}

/**
 * The words ask for a width of 140 beside the code and wrap below it where less is left.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  content: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, marginTop: 8 },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 140, alignItems: 'flex-start', gap: 8 },
});
