import { View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { getCurrentLocaleArtuvo } from '../../translator/getCurrentLocaleArtuvo';
import { useOpenProject } from '../useOpenProject';

const WIDTH = 496;

/** What the sale offers. It is written in the picture, which narrow phones show smaller, not cut off. */
export function SaleOff() {
  const banner = useOpenProject().saleOff?.[getCurrentLocaleArtuvo()];
  if (!banner) return null;
  return (
    <View style={{ width: '100%', maxWidth: WIDTH, aspectRatio: WIDTH / banner.height }}>
      <VImage src={banner.src} height="100%" borderRadius={4} />
    </View>
  );
}
