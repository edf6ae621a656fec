import { View } from 'react-native';
import { getCurrentLocale } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { useOpenProject } from '../useOpenProject';

/** How the project's value is meant to grow. */
export function GrowthChart() {
  const { stats } = useOpenProject();
  if (!stats) return null;
  const { src } = stats[getCurrentLocale()] ?? stats.en;
  return (
    <View style={{ width: '100%', maxWidth: 408 }}>
      <VImage src={src} height={366} resizeMode="contain" />
    </View>
  );
}
