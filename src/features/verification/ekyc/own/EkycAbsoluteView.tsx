import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { ViewWithFooterAbsolute } from '@/ui/kit/ViewWithFooterAbsolute';
import { FlowFrame } from './FlowFrame';
import { BAND } from './useFlowSize';

interface Props {
  footerComponent?: ReactNode;
  children: ReactNode;
}

/** The frame of the flow's steps: what they are about lies over the band, and the next step stands at the lower edge. */
export const EkycAbsoluteView = ({ footerComponent, children }: Props) => (
  <FlowFrame color="gray50">
    <ViewWithFooterAbsolute
      noDivider
      footerComponent={footerComponent}
      contentContainerProps={{ style: styles.ground }}
      footerContainerProps={{ style: styles.ground, testID: 'next-step' }}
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
  </FlowFrame>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: COLORS.gray50 },
  band: { height: BAND, backgroundColor: COLORS.violet1000 },
  content: { padding: 16, gap: 12 },
});
