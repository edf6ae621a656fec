import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Location } from '@/core/location/records';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { COLORS } from '@/ui/kit/config/colors';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { isBuilt } from '../../router/pages';
import { OwnCode } from './OwnCode';
import { QrReaderBox } from './QrReaderBox';

interface Props {
  location?: Location;
  /** False while another screen is in front: the camera is let go. */
  isFocused: boolean;
}

/** The user's own code, and a reader for the codes of others. */
export function QrCode({ isFocused }: Props) {
  const user = useCurrentUser();
  const [tab, setTab] = useState(0);
  // The code leads to a page of its own; without that page there is nothing to show.
  const username = isBuilt('root.withdrawalCoin') ? user?.username : undefined;
  const isScanning = !username || tab === 1;
  return (
    <View style={[styles.page, isNativeApp && styles.dark]}>
      {username && (
        <View style={styles.tabs}>
          <SegmentTab
            tabs={[{ name: translate('qr_show') }, { name: translate('qr_scan') }]}
            currentTab={tab}
            onChangeTab={setTab}
          />
        </View>
      )}
      {isScanning ? <QrReaderBox isActive={isFocused} /> : <OwnCode username={username} />}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { width: 282 },
  page: { flex: 1, gap: 24, padding: 24, alignItems: 'center' },
  // A camera's picture wants a dark screen. On the website it is one page among others.
  dark: { backgroundColor: COLORS.violet1000 },
});
