import { View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';
import { Titled } from '../../pieces/Titled';
import { openVideo } from '../../pieces/videoLink';
import type { ProjectProduct } from '../../records';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { useOpenProject } from '../useOpenProject';

/** What the first author made before, and the second. */
export const References = () => <Works products={useOpenProject().authors?.[0].products} maxWidth={417} />;
export const Products = () => <Works products={useOpenProject().authors?.[1].products} maxWidth={408} />;

function Works({ products, maxWidth }: { products?: ProjectProduct[]; maxWidth: number }) {
  const t = useArtuvoTranslate();
  if (!products?.length) return null;
  return (
    <Titled title={t('project.references')}>
      {products.map(product => (
        <View key={product.id} style={{ width: '100%', maxWidth }}>
          <Work {...product} />
        </View>
      ))}
    </Titled>
  );
}

const Work = ({ id, image, title }: ProjectProduct) => (
  <Box
    padding="2x"
    backgroundColor="white"
    borderColor="gray200"
    onPress={() => openVideo(id)}
    accessibilityLabel={title || 'Video'}
    style={{ gap: 8 }}
  >
    <View style={{ width: '100%', maxWidth: 408 }}>
      <VImage src={image.src} height={137} borderRadius={4} />
    </View>
    {title !== '' && (
      <VText size={14} bold>
        {title}
      </VText>
    )}
  </Box>
);
