/*
 * Asks for the banner of one product and draws it as a single link with picture and title. The
 * request goes through the routine to the server, the answer into the slice, and the selector
 * reads back the entry of this `type` alone.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { Link } from '@/ui/classic/Link';
import { VImage } from '@/ui/classic/VImage';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { fetchProductBanner } from './actions';
import type { Product } from './records';
import { selectProductBanner } from './slice';

const SIZE = 48;

/** What the exchange has to tell beside a product at present. Mostly that is nothing. */
export function ProductBanner({ type }: { type: Product }) {
  const dispatch = useDispatch();
  const banner = useSelector((state: RootState) => selectProductBanner(state, type));
  // `void` keeps the effect from returning what dispatch returns, which React would take for a
  // cleanup. Another `type` asks again.
  useEffect(() => void dispatch(fetchProductBanner.request({ type })), [type]);
  // Not loaded yet, none for this product, or a failed load: in each case nothing is drawn.
  if (!banner) return null;
  const { title, image_url, link } = banner;
  return (
    <Link href={link} variant="none" block testID="product-banner">
      <View style={styles.banner}>
        <VImage src={image_url} width={SIZE} height={SIZE} borderRadius={4} alt="" />
        <VText bold style={styles.words}>
          {title}
        </VText>
      </View>
    </Link>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    backgroundColor: COLORS.white,
  },
  words: { flex: 1 },
});
