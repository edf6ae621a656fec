/*
 * Asks for the list of facts once, when the screen mounts, and draws each as a title over a value
 * that can be copied. One state carries all phases: undefined while loading, an empty list after a
 * failure, else the facts.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { PlainText } from '@/ui/classic/PlainText';
import { COLORS } from '@/ui/kit/config/colors';
import { Spin } from '@/ui/kit/Spin';
import { type DeviceInfo, getAllDeviceInfos } from './getAllDeviceInfos';

/** What the app knows about itself and the device, to be read out or copied. */
export function DeviceInfoScreen() {
  const [infos, setInfos] = useState<DeviceInfo[]>();
  useEffect(() => {
    // A failure is turned into an empty list, which ends the spinner; without the second handler
    // `infos` would stay undefined and the screen busy.
    getAllDeviceInfos().then(setInfos, () => setInfos([]));
  }, []);
  return (
    <ScrollView aria-busy={!infos} style={styles.list} contentContainerStyle={styles.content}>
      <StatusBar animated barStyle="dark-content" backgroundColor={COLORS.white} />
      {!infos && <Spin size="large" />}
      {infos?.map(({ title, value }) => (
        <CopiableArea key={title} value={value} noBorder textTruncate={false}>
          <PlainText size={14}>{translate(title)}</PlainText>
          <PlainText size={18} bold clampLines={3}>
            {value}
          </PlainText>
        </CopiableArea>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { backgroundColor: COLORS.white }, content: { padding: 16, gap: 16 } });
