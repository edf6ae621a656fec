/*
 * Lists the loaded articles and opens the pressed one in a dialog. The articles and their loading
 * state come in as props from the withLoading wrapper, which is what other code uses; only the
 * article being read is kept here. Presses on coin codes are handed up through handleCoinChange.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { ArticleDialog } from './ArticleDialog';
import { CoinArticleItem } from './CoinArticleItem';
import type { ChangeCoin } from './CoinCurrenciesList';
import type { CoinArticle } from './records';

interface Props extends LoadedList {
  coinArticles: CoinArticle[];
  handleCoinChange?: ChangeCoin;
}

/** One page of articles. A press shows what an article says; the whole of it stands where it was published. */
function CoinArticleList({ coinArticles, loading, error, handleCoinChange }: Props) {
  // The article itself, not its id, so the dialog needs no search in the list. Undefined means
  // that none is open.
  const [read, setRead] = useState<CoinArticle>();
  // An empty list has three meanings: still loading gives a skeleton, a failure draws nothing
  // here, and otherwise there are no articles.
  if (coinArticles.length === 0) {
    if (loading) return <Skeleton rows={3} rowHeight={112} />;
    return error ? null : (
      <Card>
        <EmptyBox title={translate('invest_articles_none')} />
      </Card>
    );
  }
  return (
    <>
      <Card style={styles.card}>
        <View style={styles.list}>
          {coinArticles.map(article => (
            <CoinArticleItem
              key={article.id}
              article={article}
              onPress={() => setRead(article)}
              handleCoinChange={handleCoinChange}
            />
          ))}
        </View>
      </Card>
      <ArticleDialog article={read} onClose={() => setRead(undefined)} />
    </>
  );
}

// The line above the first article is cut off.
const styles = StyleSheet.create({ card: { overflow: 'hidden' }, list: { marginTop: -17, marginBottom: -12 } });

/**
 * displayWhileLoading matters to the skeleton above, which is drawn by the list itself while it
 * loads.
 */
export const CoinArticleListWithLoading = withLoading({ displayWhileLoading: true })(CoinArticleList);
