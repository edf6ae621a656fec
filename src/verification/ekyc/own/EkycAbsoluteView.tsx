import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { statusBarHeight } from '@/platform/bars';
import { useSafeAreaInsets } from '@/platform/safeArea';
import { COLORS } from '@/ui/kit/config/colors';
import { ViewWithFooterAbsolute } from '@/ui/kit/ViewWithFooterAbsolute';
import { useKycContext } from './kycContext';

/** The header above the flow, and the band in its colour that continues below it. */
export const BAND = 70;

interface Props {
  footerComponent?: ReactNode;
  children: ReactNode;
}

/** The room between the header and the lower edge of the phone. */
export function useFlowSize() {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const ownBar = useKycContext().renderFromOtherFeature ? (statusBarHeight ?? 0) : 0;
  return { width, height: height - top - bottom - BAND - ownBar };
}

/** The frame of the flow's steps: what they are about lies over the band, and the next step stands at the lower edge. */
export const EkycAbsoluteView = ({ footerComponent, children }: Props) => (
  <View style={useFlowSize()}>
    <ViewWithFooterAbsolute
      noDivider
      footerComponent={footerComponent}
      contentContainerProps={{ style: styles.ground }}
      footerContainerProps={{ style: styles.ground }}
    >
      <View style={styles.band} />
      <ScrollView
        style={StyleSheet.absoluteFill}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
    </ViewWithFooterAbsolute>
  </View>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: COLORS.gray50 },
  band: { height: BAND, backgroundColor: COLORS.violet1000 },
  content: { padding: 16, gap: 12 },
});
