/*
 * Plays the gift card video in a frame on the page, or on Android shows a black poster that opens
 * the video in a modal. Both ways get the same address, which depends on the country.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { translate } from '@/i18n';
import { isAndroid } from '@/platform/target';
import type { OpenHandle } from '@/ui/base/props';
import { Video } from '@/ui/classic/Video';
import { useMdScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { VideoModal } from '@/ui/kit/VideoModal';

/** The exchange's own videos about trading with gift cards. */
const videoOf = (country: string) =>
  `${COIN_CURRENCY_CONFIG.domain ?? ''}/videos/gift-cards${country === 'vn' ? '-vn' : ''}`;

/** Shows how it works. Android's player needs all of the screen, and opens when it is asked for. */
export function VideoPlayer() {
  // "vn" has a video of its own, ending in "/videos/gift-cards-vn"; other countries share
  // "/videos/gift-cards".
  const country = useServerEnv('current_country', '');
  // Filled by `VideoModal`, which is drawn on Android only; a press while it is still null does
  // nothing.
  const player = useRef<OpenHandle>(null);
  const isMdScreen = useMdScreen();
  const url = videoOf(country);
  return (
    <View style={[styles.frame, isMdScreen ? styles.large : styles.small]}>
      {isAndroid ? (
        <>
          <Pressable
            role="button"
            aria-label={translate('embedded_video')}
            onPress={() => player.current?.open()}
            style={styles.poster}
          >
            <Icon name="play" size={24} color="white" />
          </Pressable>
          <VideoModal ref={player} url={url} />
        </>
      ) : (
        <Video url={url} lang={country} />
      )}
    </View>
  );
}

/**
 * `overflow` cuts the video off at the round corners of the frame, which would otherwise be
 * covered by its square ones.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderColor: 'black' },
  large: { borderRadius: 32, borderWidth: 15 },
  small: { borderRadius: 12, borderWidth: 5 },
  poster: { alignItems: 'center', paddingVertical: 80, backgroundColor: 'black' },
});
