/*
 * Maps the referral pages to their addresses and page data.
 */
import type { RoutesMap } from '@/core/location/records';

/**
 * The main page takes these as they are; the two below it spread them and add access for users.
 */
const referral = { title: 'main_title_referral_program', noSEO: true, noTitle: true } as const;

/** Who brought whom. */
export const firstRoutes = {
  'root.referral_program': { url: '/referral', data: referral },
  'root.referral_program.referral_links_list': { url: '/referral/links', data: { ...referral, access: 'user' } },
  'root.referral_program.friends_and_earning_list': {
    url: '/referral/friends',
    data: { ...referral, access: 'user', noFooterMargin: true },
  },
} satisfies RoutesMap;
