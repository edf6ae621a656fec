/*
 * Ties each route name to a function that imports its page. The import runs only when the function
 * is called, so a page's code isn't loaded along with this list.
 */
import type { PageList } from '@/navigation/router/pageList';

/**
 * Two routes share this loader, so both the converter and the calculator open the same module.
 */
const converter = () => import('./converter');

/** The company: who runs the exchange, what it offers, and how to reach it. */
export const pages: PageList = {
  'landing.tokenSale': () => import('./token-sale'),
  'landing.country': () => import('./country-page'),
  'landing.converter': converter,
  'root.landing.calculator': converter,
  'root.about': () => import('./about'),
  'root.aboutv2': () => import('./about-us'),
  'root.activate_partner_program': () => import('./partners/programme'),
  'root.antiMoneyLaunderingPolicy': () => import('./anti-money-laundering'),
  'root.apps_download': () => import('./download-app/page'),
  'root.contactUs': () => import('./contact'),
  'root.escrowService': () => import('./escrow-service'),
  'root.press': () => import('./press'),
  'root.partners': () => import('./partners/contact'),
  'root.products': () => import('./products'),
};
