import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Space } from '@/ui/kit/Space';

/** Words beside a picture, each in its half of the page; below it where there is less room. */
export function BesidePicture({ src, children }: { src: string; children: ReactNode }) {
  const isWide = useLgScreen();
  return (
    <View style={isWide && styles.row}>
      <View style={isWide && styles.half}>
        <View style={styles.picture}>
          <VImage src={src} height="100%" lazyload={false} />
        </View>
      </View>
      <Space size="8x" horizontal={isWide} />
      <View style={isWide && styles.half}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
  picture: { aspectRatio: 3 / 2 },
});
