/*
 * Shows a series as a picture, its name and the number of its articles. Only the name is a link;
 * it leads to the page of the series, with the slug passed as the canonical part of the address.
 */
import { StyleSheet, View } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import type { PostSeries } from '../posts/records';

/**
 * Draws no rule around itself: PostSeriesList does that, since it knows the item's place in a row.
 */
export const PostSeriesItem = ({
  series: { id, slug, name, image_url, published_posts_count },
}: {
  series: PostSeries;
}) => (
  <View testID="post-series" style={styles.item}>
    <VImage testID="post-series-img" src={image_url} height={160} borderRadius={4} hasBorder />
    <RootLink isTarget variant="base" to={{ type: 'root.seriesDetails', payload: { id, canonical: slug } }}>
      <VText size={20} bold>
        {name}
      </VText>
    </RootLink>
    <VText size={16} color="text600">
      {`${beforeValue(translate('articles'))}${published_posts_count}`}
    </VText>
  </View>
);

const styles = StyleSheet.create({ item: { gap: 12 } });
