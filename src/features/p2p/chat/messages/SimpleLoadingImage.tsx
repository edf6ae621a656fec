/*
 * Shows a picture with a spinner until it has loaded, or the file's name and an error text if it
 * can't be fetched. Progress begins at loading and is moved on by the two callbacks of VImage.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { VImage } from '@/ui/classic/VImage';
import { COLORS } from '@/ui/kit/config/colors';
import { Spin } from '@/ui/kit/Spin';
import { VText } from '@/ui/kit/VText';

interface SimpleLoadingImageProps {
  src?: string;
  testID?: string;
}

type Progress = 'loading' | 'loaded' | 'failed';

/** A picture in a chat. Its place has the same size before and after it is there, so that nothing jumps. */
export const SimpleLoadingImage = withComponentMemo(({ src, testID }: SimpleLoadingImageProps) => {
  const [progress, setProgress] = useState<Progress>('loading');
  // This return has to stay below the state hook, since React needs the same hooks on each render,
  // also when src comes later.
  if (!src) return null;
  // The part after the last slash serves as the file's name: files/7/cat.png is shown as cat.png.
  if (progress === 'failed')
    return (
      <View>
        <VText type="l4">
          {beforeValue(translate('view_file'))}
          <VText color="text400">{src.split('/').at(-1)}</VText>
        </VText>
        <VText type="l4" color="red400">
          {translate('fetching_data_error')}
        </VText>
      </View>
    );
  // The end of loading can be reported after an error too, as React Native's Image does. The
  // updater therefore keeps failed, or the error text would give way to an empty frame.
  return (
    <View style={styles.place}>
      {progress === 'loading' && <Spin style={styles.spinner} />}
      <VImage
        src={src}
        alt={translate('chat_picture')}
        height={styles.place.height}
        lazyload={false}
        testID={testID}
        onLoadEnd={() => setProgress(now => (now === 'failed' ? now : 'loaded'))}
        onError={() => setProgress('failed')}
      />
    </View>
  );
}, 'SimpleLoadingImage');

/**
 * VImage takes its height from place, so changing it here changes both. The spinner is positioned
 * absolutely and so takes no room from the picture.
 */
const styles = StyleSheet.create({
  place: {
    width: 220,
    maxWidth: '100%',
    height: 160,
    overflow: 'hidden',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    backgroundColor: COLORS.gray50,
  },
  spinner: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
