/*
 * Shows a heading and, below it, one paragraph for each translation key in the open project's
 * description. A project without a description gets the heading alone.
 */
import { View } from 'react-native';
import { VText } from '@/ui/kit/VText';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { useOpenProject } from '../useOpenProject';

export function Description() {
  const t = useArtuvoTranslate();
  return (
    <View style={{ gap: 12 }}>
      <VText size={24} bold heading={2}>
        {t('projects.description')}
      </VText>
      {useOpenProject().description?.map(key => (
        <VText key={key} type="l2">
          {t(key)}
        </VText>
      ))}
    </View>
  );
}
