/*
 * Presents the programme in one card: an optional video, the text fetched for the fiat-agency
 * identifier, the section for creating offers and the questions. Language and country come from
 * the server's environment. Opening it is logged as a view.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendEventLog } from '@/core/analytics';
import { useServerEnv } from '@/core/env';
import { MultilingualFragment } from '@/features/company/fragments';
import { FrequentlyAskedQuestion } from '@/features/company/questions';
import { Video } from '@/ui/classic/Video';
import { Card } from '@/ui/kit/Card';
import { CreateFiatAdsSection } from '../CreateFiatAdsSection';

/** What the agents' programme is, in the operator's words. */
export function Introduction() {
  // Without an address the whole film block is left out, so no empty space remains.
  const videoUrl = useServerEnv('fiat_agency_video_url');
  const locale = useServerEnv('locale', '');
  const country = useServerEnv('current_country');
  // The empty list logs once per mount, not per render. The void makes the effect return nothing,
  // since React would take a returned value for a cleanup function.
  useEffect(() => void sendEventLog('view_fiat_agency_general'), []);
  return (
    <Card size="lg">
      <View style={styles.parts}>
        {videoUrl && (
          <View style={styles.film}>
            <Video url={videoUrl} lang={locale} />
          </View>
        )}
        <MultilingualFragment identifier="fiat-agency" />
        <CreateFiatAdsSection />
        <FrequentlyAskedQuestion boxWrapper={false} pageId="p2p_fiat_landing" lang={locale} countryCode={country} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  parts: { gap: 24 },
  // Beside it, or right below, stand the first words: at most 320 high.
  film: { width: '100%', maxWidth: 568 },
});
