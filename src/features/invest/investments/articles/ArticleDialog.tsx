/*
 * Shows the summary of one article in a bottom sheet, with its source and age above and a link to
 * the whole text below. It holds no state: the article that is passed in decides whether the sheet
 * is open.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { CoinArticleHeader } from './CoinArticleHeader';
import type { CoinArticle } from './records';

interface Props {
  /**
   * Undefined closes the sheet and leaves its title and body empty.
   */
  article?: CoinArticle;
  /**
   * The owner has to clear article here, or the sheet is still asked to be open.
   */
  onClose(): void;
}

/** What an article says in short. Nobody has to leave the form for it. */
export const ArticleDialog = ({ article, onClose }: Props) => (
  <BottomSheet
    ref={useSheet(article !== undefined)}
    testID="coin-article"
    title={article?.title}
    scroll
    animation={!isTestEnv}
    onClose={onClose}
  >
    {article && (
      <View style={styles.body}>
        <CoinArticleHeader source={article.source} publishedAt={article.published_at_timestamp} />
        <VText type="l2">{article.summary}</VText>
        <ExternalLink href={article.url}>{translate('invest_article_whole', { source: article.source })}</ExternalLink>
      </View>
    )}
  </BottomSheet>
);

const styles = StyleSheet.create({ body: { gap: 12, paddingBottom: 16 } });
