import { View } from 'react-native';
import { articles } from './articles';
import { NewsCard } from './NewsCard';

/** What newspapers write about the projects. */
export const ArtuvoNewsList = () => (
  <View style={{ gap: 12 }}>
    {articles.map((news, index) => (
      <NewsCard key={news.href} news={news} isSmall={index > 0} />
    ))}
  </View>
);
