import { StyleSheet, View } from 'react-native';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { SaleTag } from './SaleTag';
import { YouOwn } from './YouOwn';

const SALES: Record<string, 'artuvo_final_sale' | 'artuvo_exclusive_sale'> = {
  artuvotokenid2: 'artuvo_final_sale',
  artuvotokenid4: 'artuvo_exclusive_sale',
};

interface Props {
  id: string;
  /** Its NFTs can be owned already. */
  isActive: boolean;
  /** People trade its NFTs with each other. */
  isMarketplace: boolean;
  nftName: string;
}

/** A project's picture, with what the user owns of it. */
export function ProjectThumbnail({ id, isActive, isMarketplace, nftName }: Props) {
  const isLarge = useLgScreen();
  const showsOwned = useIsLoggedIn() && isActive;
  const sale = isMarketplace ? undefined : SALES[nftName];
  return (
    <View style={[styles.frame, { maxWidth: isLarge ? 496 : 400 }]}>
      <VImage src={`/artuvo-project-${id}-thumbnail.png`} width={isLarge ? 496 : '100%'} height={278} />
      {sale && (
        <View style={styles.start}>
          <SaleTag text={translate(sale)} />
        </View>
      )}
      {showsOwned && (
        <View style={styles.end}>
          <YouOwn nftName={nftName} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', maxHeight: 246, borderRadius: 4, overflow: 'hidden' },
  start: { position: 'absolute', top: 8, left: 8 },
  end: { position: 'absolute', right: 8, bottom: 8 },
});
