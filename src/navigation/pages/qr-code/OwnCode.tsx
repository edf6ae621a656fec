/*
 * Builds the payment link of the given user and shows it as a QR code above the name, with a
 * button that shares the same link as text. The link arrives asynchronously; until then it is an
 * empty string and the place of the code stays blank.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { share } from '@/platform/share';
import { isNativeApp } from '@/platform/target';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { ZorvQR } from '@/ui/media/ZorvQR';
import { getQrCodeData } from './paymentLink';

/** The code that others scan to send something to the user. */
export function OwnCode({ username }: { username: string }) {
  const [link, setLink] = useState('');
  // The void matters: React would take a returned promise for a cleanup function. After a change
  // of name the old link stays until the new one is there.
  useEffect(() => void getQrCodeData(username).then(setLink), [username]);
  return (
    <View style={styles.box}>
      <View style={styles.card}>
        <View style={styles.code}>{link !== '' && <ZorvQR text={link} testID="own-qr-code" />}</View>
        <VText type="h5" align="center">
          {username}
        </VText>
      </View>
      <VText align="center" color={isNativeApp ? 'white' : 'text600'}>
        {translate('qr_your_code')}
      </VText>
      <Button type="light" title={translate('qr_share')} onPress={() => void share({ message: link })} />
    </View>
  );
}

/**
 * The fixed size of the code's box keeps the card from jumping when the code appears.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 16 },
  card: { gap: 8, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
  code: { width: 250, height: 250 },
});
