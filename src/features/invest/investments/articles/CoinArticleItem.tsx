/*
 * Draws one article of the list from two parts that are pressed separately. The header with the
 * coin codes stands outside the Pressable, so a press on a code chooses a coin and does not open
 * the article, while a press on the title or the picture calls onPress.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { CoinArticleHeader } from './CoinArticleHeader';
import type { ChangeCoin } from './CoinCurrenciesList';
import type { CoinArticle } from './records';

interface Props {
  article: CoinArticle;
  onPress(): void;
  handleCoinChange?: ChangeCoin;
}

/** An article in the list: who wrote when about what, and its title. */
export const CoinArticleItem = ({ article, onPress, handleCoinChange }: Props) => (
  <View testID={`coin-article-${article.id}`} style={styles.item}>
    <CoinArticleHeader
      source={article.source}
      publishedAt={article.published_at_timestamp}
      coinCurrencies={article.coin_currencies}
      handleCoinChange={handleCoinChange}
    />
    <Pressable role="button" onPress={onPress} style={styles.line}>
      <VText type="l2" bold style={styles.title}>
        {article.title}
      </VText>
      {article.image_url && (
        <View style={styles.picture}>
          <VImage src={article.image_url} height={60} borderRadius={4} />
        </View>
      )}
    </Pressable>
  </View>
);

/**
 * The list's margins of -17 and -12 count on the padding and the top border of an item, so a
 * change here needs a look there as well.
 */
const styles = StyleSheet.create({
  item: { gap: 6, paddingVertical: 12, borderTopWidth: 1, borderTopColor: COLORS.gray100 },
  line: { flexDirection: 'row', gap: 12, minHeight: 44 },
  title: { flex: 1 },
  picture: { width: 96 },
});
