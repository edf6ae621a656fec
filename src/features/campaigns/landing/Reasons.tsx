import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { CampaignSection } from './CampaignSection';

export interface Reason {
  icon: string;
  title: string;
  desc: string;
}

interface Props {
  /** Stands above them on small screens; with more room they need none. */
  title: string;
  reasons: Reason[];
  src: string;
  /** What to do about it, under the picture or at the end. */
  children: ReactNode;
}

/** Why somebody should come to us: around a picture where there is room, else below it. */
export function Reasons({ title, reasons, src, children }: Props) {
  const isWide = useLgScreen();
  const items = reasons.map(reason => <ReasonItem key={reason.icon} {...reason} />);
  const picture = <VImage src={src} height={isWide ? 300 : 200} resizeMode="contain" />;
  if (!isWide)
    return (
      <CampaignSection color="violet40" title={title}>
        {picture}
        {items}
        {children}
      </CampaignSection>
    );
  const half = Math.ceil(items.length / 2);
  return (
    <CampaignSection color="violet40">
      <View style={styles.columns}>
        <View style={styles.column}>{items.slice(0, half)}</View>
        <View style={styles.middle}>
          {picture}
          {children}
        </View>
        <View style={styles.column}>{items.slice(half)}</View>
      </View>
    </CampaignSection>
  );
}

const ReasonItem = ({ icon, title, desc }: Reason) => (
  <View style={useLgScreen() ? styles.tall : styles.flat}>
    <Icon name={icon} size={46} color="primaryA" />
    <View style={styles.words}>
      <VText bold>{title}</VText>
      <VText color="text600">{desc}</VText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', justifyContent: 'space-between', gap: 64 },
  column: { flex: 3, gap: 32 },
  middle: { flex: 4, justifyContent: 'center', gap: 24 },
  tall: { gap: 8 },
  flat: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flexShrink: 1, gap: 4 },
});
