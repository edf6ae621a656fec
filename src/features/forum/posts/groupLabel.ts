import { translate } from '@/i18n';

/** What readers call a group of posts. */
export const groupLabel = (group: string) =>
  group === 'go-spin-to-win'
    ? 'Spin to Win'
    : (translate as (key: string) => string)(`forum_${group.replaceAll('-', '_')}_tab`);
