import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoticeMessages } from '@/navigation/notices';
import { isWeb } from '@/platform/target';
import { colorValue } from '@/ui/base/palette';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { ImportanceNoticeItem } from './ImportanceNoticeItem';

const ImportanceNoticeDialog = popupOnDemand(
  async () => (await import('./ImportanceNoticeDialog')).ImportanceNoticeDialog,
);

/** What the operator tells everybody: one after the other in a thin band, all of them in a dialog. */
export const ImportanceNotice = memo(() => {
  const [isOpened, setOpened] = useState(false);
  const open = useCallback(() => setOpened(true), []);
  return (
    <View testID="importance-notice-carousel" style={styles.band}>
      <NoticeMessages
        testID="home-page-notice-message"
        places={['global']}
        isCarousel
        renderCarouselItem={slide => <ImportanceNoticeItem {...slide} onPress={open} />}
      />
      <ImportanceNoticeDialog isOpened={isOpened} closeModal={() => setOpened(false)} />
    </View>
  );
});

const styles = StyleSheet.create({
  // As high for one notice as for several with their switch.
  band: { minHeight: 68, paddingTop: 8, backgroundColor: colorValue(isWeb ? 'gray-lightest' : 'gray-lighter') },
});
