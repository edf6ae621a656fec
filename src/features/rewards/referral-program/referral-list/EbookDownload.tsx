/*
 * Offers a download card with a picture when the server's settings hold an address for the current
 * country. The choice of address lies with getEbookDownloadUrl, and the button opens the result
 * outside this component through openURL.
 */
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { openURL } from '@/platform/openURL';
import { VImage } from '@/ui/classic/VImage';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { getEbookDownloadUrl } from './getEbookDownloadUrl';

/** A book that helps new friends, where the country has one. */
export function EbookDownload() {
  const currentCountry = useServerEnv('current_country', '');
  const referralLinkDownloadEbookJson = useServerEnv('referral_link_download_ebook_json', '');
  const url = getEbookDownloadUrl({ referralLinkDownloadEbookJson, currentCountry });
  // No address means no card. With {"default":"/book","in":""}, the country "vn" isn't named and
  // gets "/book", while "in" is named with an empty address and gets nothing. Settings that can't
  // be parsed end here too.
  if (!url) return null;
  return (
    <Card testID="referral-ebook">
      <View style={styles.row}>
        <View style={styles.words}>
          <VText type="h5">{translate('referral_ebook_title')}</VText>
          <VText color="text600">{translate('referral_ebook_desc')}</VText>
          <Button
            type="light"
            size="small"
            accessibilityRole="link"
            title={translate('download')}
            onPress={() => void openURL(url)}
          />
        </View>
        <VImage src="/referral/download-ebook.png" width={98} height={98} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1, gap: 8, alignItems: 'flex-start' },
});
