import type { EnvConfig } from '@/core/env/records';

/** What the groups of posts are called in addresses. The Vietnamese type their own words into search engines. */
export const postGroupConfig: EnvConfig['postGroupConfig'] = {
  news: { default: 'news', vn: 'tin-tuc' },
  knowledge: { default: 'knowledge', vn: 'kien-thuc' },
  discussion: { default: 'discussion', vn: 'thao-luan' },
  blog: { default: 'blog' },
  announcement: { default: 'announcement', vn: 'thong-bao' },
  game: { default: 'games' },
  fendara: { default: 'fendara' },
  artuvo: { default: 'artuvo' },
  'go-solvira': { default: 'go-solvira' },
  'go-spin-to-win': { default: 'go-spin-to-win' },
  distributor: { default: 'distributor' },
};
