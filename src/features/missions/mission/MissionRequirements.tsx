import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { MarkdownText } from '@/ui/shared/markdown/MarkdownText';

/** What has to be done, in the words of whoever pays for it. */
export const MissionRequirements = ({ requirements }: { requirements: string }) =>
  requirements.trim() !== '' && (
    <Card style={styles.card}>
      <VText heading={2} type="h5">
        {translate('mission_requirements')}
      </VText>
      <MarkdownText isByUsers text={requirements} />
    </Card>
  );

const styles = StyleSheet.create({ card: { gap: 8 } });
