/*
 * Ties the article list to the store and to the choice of a coin. A pressed code sets chosen,
 * which goes into the filters of the list; the list then calls onLoad, and the fetched articles
 * come back through the slice. The heading follows the coin in the store and not the press.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrencyName } from '@/core/amounts';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { fetchCoinArticleList } from './actions';
import { CoinArticleListWithLoading } from './CoinArticleList';
import { coinArticlesSlice } from './slice';

/** Articles about all coins, or about the one whose code was pressed. */
export function CoinArticles() {
  const dispatch = useDispatch();
  // coinCurrency is the store's word for what the articles are about; chosen below is only what
  // was asked for last.
  const { coinArticles, coinCurrency, loading, error, meta } = useSelector((state: RootState) =>
    coinArticlesSlice.select(state),
  );
  // "all" is a value of its own here, in the filters and in the store, so it is sent like a coin's
  // code.
  const [chosen, choose] = useState('all');
  const isAboutOne = coinCurrency !== 'all';
  return (
    <View testID="coin-articles">
      <View style={styles.head}>
        <VText type="h4" heading={2} style={styles.title}>
          {isAboutOne
            ? translate('invest_articles_about', { coin: displayCurrencyName(coinCurrency) })
            : translate('invest_articles')}
        </VText>
        {isAboutOne && (
          <VText bold color="primaryA" pressRole="button" onPress={() => choose('all')} style={styles.all}>
            {translate('invest_articles_all')}
          </VText>
        )}
      </View>
      <CoinArticleListWithLoading
        {...{ coinArticles, loading, error, meta }}
        pageKey="articles"
        filters={{ coinCurrency: chosen }}
        onLoad={query => dispatch(fetchCoinArticleList(query))}
        handleCoinChange={({ selectedCoinCurrency }) => choose(selectedCoinCurrency)}
      />
    </View>
  );
}

/**
 * The line height of 44 makes the link as tall as the row, which gives a finger enough to hit.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  title: { flex: 1 },
  all: { lineHeight: 44 },
});
