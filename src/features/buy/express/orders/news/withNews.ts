import type { AmmOrder } from '../../records';

/** The same orders, with what is new of one of them. */
export const withNews = (orders: AmmOrder[] | null, order: AmmOrder) =>
  orders?.some(({ ref }) => ref === order.ref) ? orders.map(one => (one.ref === order.ref ? order : one)) : orders;
