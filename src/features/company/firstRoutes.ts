/*
 * Maps the names of the company's routes to their addresses and to the data that goes with them,
 * such as the title. The same names are the keys under which `pages.ts` lists the code to load, so
 * a route that is renamed here must be renamed there too. `satisfies` checks the shape and still
 * keeps the exact names in the type.
 */
import { selectAboutUsV2Enabled } from '@/core/env';
import { stateGo } from '@/core/location/actions';
import type { RoutesMap } from '@/core/location/records';

const _policy = { title: 'footer_legal_policy', noTitle: true } as const;

/** The company and what it offers. */
export const firstRoutes = {
  'root.about': {
    url: '/about',
    data: { title: 'cano_title_root_about', noTitle: true, dynamicMetaImage: true },
    // Sends the visitor of `/about` on to `/about-us` while the second version is enabled.
    // Otherwise nothing is dispatched and the route stays as it is.
    thunk: (dispatch, getState) => {
      if (selectAboutUsV2Enabled(getState())) dispatch(stateGo({ type: 'root.aboutv2' }));
    },
  },
  'root.aboutv2': { url: '/about-us', data: { title: 'cano_title_root_about', noTitle: true, noFooterMargin: true } },
  'root.products': { url: '/products', data: { title: 'vantorix_products', noTitle: true } },
  'root.contactUs': { url: '/contact-us', data: { title: 'contact_us', noTitle: true } },
  'root.antiMoneyLaunderingPolicy': {
    url: '/anti-money-laundering-policy',
    data: { title: 'Anti-Money Laundering (AML) Policy', noTitle: true, dynamicMetaImage: true },
  },
  'root.escrowService': { url: '/escrow_service', data: { title: 'main_title_escrowService', noTitle: true } },
  'root.press': {
    url: '/press',
    data: { title: 'cano_title_root_press', noTitle: true, dynamicMetaImage: true, backgroundColor: 'violettwo50' },
  },
  'root.partners': { url: '/partners', data: { title: 'cano_title_root_partners', noTitle: true } },
  'root.activate_partner_program': {
    url: '/activate_partner_program',
    data: { access: 'user', title: 'cano_title_root_activate_partner_program', noTitle: true },
  },
  'root.apps_download': { url: '/mobile_apps', data: { title: 'cano_title_root_apps_download', noTitle: true } },
} satisfies RoutesMap;
