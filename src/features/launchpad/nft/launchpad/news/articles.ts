/*
 * Holds the articles in the order they are shown. The first one gets its full text and the later
 * ones are cut, and each href must differ, because the list uses it as the React key.
 */
import type { ArtuvoNews } from './records';

/**
 * For example, 'coin-weekly' gives /press/coin-weekly.png at 180 by 48.
 */
const logo = (publisher: string) => ({ src: `/press/${publisher}.png`, width: 180, height: 48 });

export const articles: ArtuvoNews[] = [
  {
    source: logo('morning-post'),
    title: 'artuvo_news_ferry_title',
    description: ['artuvo_news_ferry_text'],
    href: '/artuvo/press/ferry',
    image: '/artuvo-news-ferry.png',
  },
  {
    source: logo('coin-weekly'),
    title: 'artuvo_news_owners_title',
    description: ['artuvo_news_owners_text'],
    href: '/artuvo/press/owners',
    image: '/artuvo-news-owners.png',
  },
  {
    source: logo('cape-business'),
    title: 'artuvo_news_risk_title',
    description: ['artuvo_news_risk_text'],
    href: '/artuvo/press/risk',
    image: '/artuvo-news-risk.png',
  },
];
