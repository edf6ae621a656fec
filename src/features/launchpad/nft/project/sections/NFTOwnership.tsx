import { VText } from '@/ui/kit/VText';
import { Titled } from '../../pieces/Titled';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';

/** What the owners of a project's NFTs get. */
export function NFTOwnership() {
  const t = useArtuvoTranslate();
  return (
    <Titled title={t('project.nft-ownership-info')}>
      <VText type="l2">{t('project.stats.ete-description-1')}</VText>
      <VText type="l2" bold>
        {t('project.stats.simple-calculation')}
      </VText>
      <VText type="l2">{t('project.stats.ete-description-2')}</VText>
    </Titled>
  );
}
