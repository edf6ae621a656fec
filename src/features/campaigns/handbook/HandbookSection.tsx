import { StyleSheet, View } from 'react-native';
import { settings } from '@/platform/settings';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { later } from '@/ui/shared/later';
import { CampaignSection } from '../landing';

/** Forms weigh more than the page around this one, which is read first. */
const HandbookDownloadPanel = later(async () => (await import('./HandbookDownloadPanel')).HandbookDownloadPanel);

/** The handbook beside its cover; on small screens below its name. Some builds have none to give. */
export function HandbookSection({ title }: { title: string }) {
  const isWide = useLgScreen();
  if (!settings.HANDBOOK_URL) return null;
  return (
    <CampaignSection title={isWide ? undefined : title}>
      <View style={isWide ? styles.row : styles.column}>
        <View style={isWide && styles.half}>
          <VImage src="/solvira-visual/crypto-ebook.png" lazyload={false} />
        </View>
        <View style={isWide && styles.half}>
          <HandbookDownloadPanel />
        </View>
      </View>
    </CampaignSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  column: { gap: 24 },
  half: { flex: 1 },
});
