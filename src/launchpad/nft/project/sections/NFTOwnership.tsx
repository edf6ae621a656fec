/*
 * Shows a translated heading and three paragraphs about owning a project's NFTs, the middle one in
 * bold. It takes no props and reads no project itself: the translation keys are fixed.
 */
import { View } from 'react-native';
import { VText } from '@/ui/kit/VText';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';

/** What the owners of a project's NFTs get. */
export function NFTOwnership() {
  const t = useArtuvoTranslate();
  return (
    <View style={{ gap: 12 }}>
      <VText size={24} bold heading={2}>
        {t('project.nft-ownership-info')}
      </VText>
      <VText type="l2">{t('project.stats.ete-description-1')}</VText>
      <VText type="l2" bold>
        {t('project.stats.simple-calculation')}
      </VText>
      <VText type="l2">{t('project.stats.ete-description-2')}</VText>
    </View>
  );
}
