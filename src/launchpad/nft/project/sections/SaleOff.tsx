/*
 * Shows the open project's sale banner for the current locale, at most as high as the banner
 * states, or nothing when the project has none for that locale.
 */
import { View } from 'react-native';
import { VImage } from '@/ui/components/VImage';
import { getCurrentLocaleArtuvo } from '../../translator/getCurrentLocaleArtuvo';
import { useOpenProject } from '../useOpenProject';

/** What the sale offers. */
export function SaleOff() {
  const banner = useOpenProject().saleOff?.[getCurrentLocaleArtuvo()];
  if (!banner) return null;
  return (
    <View style={{ width: '100%', maxWidth: 496, maxHeight: banner.height }}>
      <VImage src={banner.src} height={banner.height} borderRadius={4} />
    </View>
  );
}
