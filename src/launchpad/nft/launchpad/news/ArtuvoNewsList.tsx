import { View } from 'react-native';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { articles } from './articles';
import { NewsCard } from './NewsCard';

/** What newspapers write about the projects. */
export const ArtuvoNewsList = () => (
  <View style={{ gap: 12 }}>
    <VText size={20} bold heading={2}>
      {translate('artuvo_in_the_press')}
    </VText>
    {articles.map((news, index) => (
      <NewsCard key={news.href} news={news} isSmall={index > 0} />
    ))}
  </View>
);
