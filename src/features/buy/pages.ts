import type { PageList } from '@/navigation/router/pageList';

/** Buying and selling coins with the exchange itself, for people who want no market. */
export const pages: PageList = {
  'root.recurringBuy': () => import('./recurring/list'),
  'root.recurringBuyScheduleCreate': () => import('./recurring/create'),
  'root.recurringBuyScheduleDetails': () => import('./recurring/details'),
  'root.recurringBuyScheduleEdit': () => import('./recurring/edit'),
  'root.simplexCreate': () => import('./card'),
  'root.vantorixExpress.detail': () => import('./express/orders/detail'),
  'root.vantorixExpress.history': () => import('./express/orders/history'),
  'root.vantorixExpress.home': () => import('./express/home'),
  'root.vantorixExpress.surePhoneNumberVerification': () => import('./express/phone'),
};
