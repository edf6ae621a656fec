/*
 * Splits the banner in two: the container reads the pending update from the store and works out
 * the version text, the banner draws from its props alone. A press restarts the app, which is what
 * the waiting update needs.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ColorPalette, selectCodePushPendingVersion } from '@/core/app-state';
import { translate } from '@/i18n';
import { settings } from '@/platform/settings';
import { restartApp } from '@/platform/updates';
import { COLORS } from '@/ui/kit/config/colors';

/** Offers an update that is downloaded and waits for a restart, below the app. */
export function AppUpdateBannerContainer() {
  const update = useSelector(selectCodePushPendingVersion);
  // An update with app version '2.1' and label 'v7' gives "2.1 v7". If it names no app version,
  // the running one stands in; a missing label is filtered out, so no space is left at the end.
  const version = [update?.appVersion ?? settings.APP_VERSION, update?.label].filter(Boolean).join(' ');
  return <AppUpdateBanner isUpdateAvailable={!!update} version={version} onPress={() => void restartApp()} />;
}

/**
 * The version is passed even when no update waits; the banner then does not use it.
 */
interface Props {
  isUpdateAvailable: boolean;
  version: string;
  onPress: () => void;
}

/**
 * Knows neither the store nor the restart, so it can be drawn with any values.
 */
export function AppUpdateBanner({ isUpdateAvailable, version, onPress }: Props) {
  // Takes up no room below the app while there is nothing to offer.
  if (!isUpdateAvailable) return null;
  return (
    <Pressable role="button" onPress={onPress} style={styles.bar}>
      <Text style={styles.message}>{translate('keep_app_up_to_date_message', { version })}</Text>
      <View style={styles.use}>
        <Text style={[styles.message, styles.bold]}>{translate('use')}</Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: ColorPalette.ORANGE,
  },
  message: { flexShrink: 1, flexGrow: 1, fontSize: 14, lineHeight: 20, color: COLORS.white },
  use: { borderWidth: 1, borderRadius: 4, borderColor: COLORS.white, paddingHorizontal: 12, paddingVertical: 5 },
  bold: { fontWeight: '700' },
});
