import { VText } from '@/ui/kit/VText';
import { Titled } from '../../pieces/Titled';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { useOpenProject } from '../useOpenProject';

export function Description() {
  const t = useArtuvoTranslate();
  return (
    <Titled title={t('projects.description')}>
      {useOpenProject().description?.map(key => (
        <VText key={key} type="l2">
          {t(key)}
        </VText>
      ))}
    </Titled>
  );
}
