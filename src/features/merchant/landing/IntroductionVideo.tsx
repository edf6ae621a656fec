import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import type { OpenHandle } from '@/ui/base/props';
import { Icon } from '@/ui/classic/Icon';
import { Video } from '@/ui/classic/Video';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VideoModal } from '@/ui/kit/VideoModal';

/** In a wide window it opens over the page; else it plays in its place. */
export function IntroductionVideo() {
  const url = useServerEnv('payment_gateway_video_url');
  const lang = useServerEnv('current_country');
  const modal = useRef<OpenHandle>(null);
  const isLarge = useLgScreen();
  if (!url) return null;
  if (!isLarge)
    return (
      <View style={styles.frame}>
        <Video url={url} lang={lang} />
      </View>
    );
  return (
    <View style={{ alignItems: 'center' }}>
      <Icon
        icon="play-circled"
        size={100}
        color="violet200"
        accessibilityLabel={translate('merchant_watch_video')}
        onClick={() => modal.current?.open()}
      />
      <VideoModal ref={modal} url={url} />
    </View>
  );
}

// A dark film would have no edges on the dark ground.
const styles = StyleSheet.create({ frame: { borderRadius: 4, borderWidth: 1, borderColor: COLORS.darkPurple500 } });
