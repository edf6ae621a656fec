/*
 * Turns a banner record into keyed pictures and lays them out in a row on large screens or in a
 * carousel on smaller ones. While the first record is on its way, pulsing placeholders are shown,
 * one per ordinal; after that slotsOf decides which slots there are. Both layouts put the same
 * frame around a placeholder and a picture.
 */
import { StyleSheet, View } from 'react-native';
import { Pulse } from '@/ui/base/Pulse';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { VCarousel } from '@/ui/classic/VCarousel';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { BannerPicture } from './BannerPicture';
import { type BannerRecord, ORDINALS } from './records';
import { slotsOf } from './slots';

interface Props {
  loading: boolean;
  banners: BannerRecord | null;
  /** Told when somebody follows a picture. */
  onFollow?(): void;
}

/** The operator's pictures: side by side, or one after another where there is no room. */
export function BannerList({ loading, banners, onFollow }: Props) {
  const isWide = useLgScreen();
  // Placeholders need both conditions: if banners are at hand during another load, their pictures
  // stay on screen.
  const pictures =
    loading && !banners
      ? ORDINALS.map(ordinal => ({ key: ordinal as string, picture: <Pulse style={styles.coming} /> }))
      : slotsOf(banners).map(slot => ({
          key: slot.imageUrl,
          picture: <BannerPicture slot={slot} onFollow={onFollow} />,
        }));
  // Without slots, no empty row or carousel is left on the page.
  if (pictures.length === 0) return null;
  if (isWide)
    return (
      <Row testID="home-mkt-banner-list">
        {pictures.map(({ key, picture }) => (
          <Col key={key} lg={3}>
            <View style={styles.place}>{picture}</View>
          </Col>
        ))}
      </Row>
    );
  return (
    <VCarousel testID="home-mkt-banner-list-carousel" controls={false} hasDot>
      {pictures.map(({ key, picture }) => (
        <VCarousel.Item key={key} noPadding>
          <View style={styles.place}>{picture}</View>
        </VCarousel.Item>
      ))}
    </VCarousel>
  );
}

/**
 * The ratio ties the height to the width: a place 420 wide is 160 high.
 */
const styles = StyleSheet.create({
  // Has its height before the picture is there: nothing below it moves.
  place: { aspectRatio: 21 / 8, borderRadius: 4, overflow: 'hidden' },
  coming: { flex: 1, backgroundColor: COLORS.gray100 },
});
