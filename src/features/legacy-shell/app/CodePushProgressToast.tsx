/*
 * Shows a small box with the percentage of a running download, and nothing at all while the
 * progress is null.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useCodePushDownloadingProgress, useTexts } from '../core/hooks';

/** How far the download of new code is, as long as there is one. */
export function CodePushProgressToast() {
  const progress = useCodePushDownloadingProgress();
  const t = useTexts();
  // Compared with null, not tested for truth: a download at 0 shows "0%". It stands below both
  // hooks, since React needs them called in the same order on every render.
  if (progress === null) return null;
  return (
    <View style={styles.toast} role="status">
      <Text style={styles.title}>{t('downloading_updates')}</Text>
      <Text style={styles.text}>{`${t('downloading_experimental_description')} ${progress}%`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  toast: {
    alignSelf: 'flex-start',
    paddingHorizontal: 16,
    paddingVertical: 8,
    marginHorizontal: 32,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: '#000000',
    backgroundColor: '#FFFFFF',
  },
  title: { fontSize: 16, fontWeight: '600', color: 'rgba(0,0,0,0.87)' },
  text: { marginTop: 8, fontSize: 12, color: 'rgba(0,0,0,0.6)' },
});
