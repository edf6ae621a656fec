import { translate } from '@/i18n';
import { Titled } from '../../pieces/Titled';
import { articles } from './articles';
import { NewsCard } from './NewsCard';

/** What newspapers write about the projects. */
export const ArtuvoNewsList = () => (
  <Titled title={translate('artuvo_in_the_press')}>
    {articles.map((news, index) => (
      <NewsCard key={news.href} news={news} isSmall={index > 0} />
    ))}
  </Titled>
);
