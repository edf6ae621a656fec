/*
 * Offers the tutorial as a line of text that opens a video window. The operator's settings supply
 * the addresses, and the locale picks one of them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { VideoModal } from '@/ui/classic/VideoModal';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/** There is one film in Vietnamese, and one for everybody else. */
export const calculateTutorialUrl = (locale: string, { vi, en }: Partial<Record<string, string>>) =>
  locale === 'vi' ? vi : en;

export function KovraTutorial() {
  // The locale comes from the server's settings here, not from getCurrentLocale as in the
  // announcement.
  const url = calculateTutorialUrl(useServerEnv('locale', ''), useServerEnv('kovra_tutorial_urls', {}));
  const [isOpen, setOpen] = useState(false);
  // No film for the locale means no line at all: a Vietnamese reader isn't given the other film
  // instead. The return stands after the hooks, which must run at each draw.
  if (!url) return null;
  return (
    <View style={styles.line}>
      <Icon name="video-player" size={24} color="primaryA" />
      <VText underline color="primaryA" pressRole="button" onPress={() => setOpen(true)}>
        {translate('how_to_mine_kovra_tutorial')}
      </VText>
      <VideoModal url={url} open={isOpen} onClose={() => setOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44 },
});
