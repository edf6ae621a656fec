import { getCurrentCountryCode } from '@/core/env';
import type { RouteAction } from '@/core/location/records';
import { getPostDetailsToParams } from '@/features/forum/posts';
import { getCurrentLocale } from '@/i18n';
import { addressOfForm } from '@/platform/formsSite';

/** In the reader's own time. */
export const DEADLINE = new Date(2022, 7, 20, 23, 59, 59);

export const isContestOver = () => Date.now() > Number(DEADLINE);

/** Nothing where the build has no forms. */
export const signUpForm = () => addressOfForm('investment-contest', { language: getCurrentLocale() });

/** The post with all rules. */
export const rulesPost = (): RouteAction =>
  getPostDetailsToParams(
    getCurrentCountryCode() === 'vn'
      ? { id: 70928, canonical: 'cuoc-thi-dau-tu' }
      : { id: 72512, canonical: 'investment-contest' },
  );
