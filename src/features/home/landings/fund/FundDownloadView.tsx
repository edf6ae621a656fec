/*
 * Draws a fixed download block for the sister product: a QR image beside its caption and logo,
 * then a row with the two store badges. It takes no props and reads no state itself;
 * FundLandingView places it inside its white card, and its captions come from the translations.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';

/** Where the sister app is found. The code is for a second device's camera. */
export const FundDownloadView = withComponentMemo(
  () => (
    <View style={styles.block}>
      <View style={styles.row}>
        <VImage src="/r2/qr-code.webp" width={120} height={120} alt={translate('fund_scan_to_download')} />
        <View style={styles.words}>
          <VText bold>{translate('fund_scan_to_download')}</VText>
          <VImage src="/r2/horizontal-logo.webp" width={104} height={24} alt="Mirvalo" />
          <VText bold>{translate('fund_ios_and_android')}</VText>
        </View>
      </View>
      <View style={styles.row}>
        <VImage src="/r2/google-play.webp" width={121} height={36} alt="Google Play" />
        <VImage src="/r2/app-store.webp" width={121} height={36} alt="App Store" />
      </View>
    </View>
  ),
  'FundDownloadView',
);

/**
 * `words` may shrink, so a long translation wraps beside the 120-wide QR image instead of pushing
 * the row beyond the card.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flexShrink: 1, gap: 8 },
});
