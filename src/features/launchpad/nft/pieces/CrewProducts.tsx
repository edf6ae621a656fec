/*
 * Chooses a form by the type of products: a string is the source of a picture, a list becomes
 * links that open videos.
 */
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import type { CrewInfo } from '../records';
import { useArtuvoTranslate } from '../translator/useArtuvoTranslate';
import { Panel } from './Panel';
import { openVideo } from './videoLink';

/** What somebody made before: videos by their titles, or one picture where there is room. */
export function CrewProducts({ products }: Pick<CrewInfo, 'products'>) {
  const t = useArtuvoTranslate();
  // Read before any return, because hooks must run in the same order on each render.
  const isLarge = useLgScreen();
  // Covers undefined, an empty list and an empty string, which would otherwise pass below as a
  // picture without a source.
  if (!products?.length) return null;
  if (typeof products === 'string')
    return isLarge ? <VImage src={products} width={202} height={264} borderRadius={4} /> : null;
  return (
    <Panel>
      <VText size={16} bold>
        {t('common.known-for')}
      </VText>
      {products.map(({ id, title }) => (
        <VText key={id} size={16} color="primaryA" pressRole="link" onPress={() => openVideo(id)}>
          {title}
        </VText>
      ))}
    </Panel>
  );
}
