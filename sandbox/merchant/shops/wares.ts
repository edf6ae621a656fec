import type { Shop } from './shopList';

interface Ware {
  name: string;
  /** In the money of the shop's country, or in USDT where there is no currency. */
  price: string;
  currency?: string;
  /** Where coin that is bought for it goes on to, on Tron: the shop's own wallet elsewhere. */
  sentTo?: string;
}

export interface Place {
  /** In its addresses. */
  slug: string;
  shop: Shop;
  wares: Ware[];
  /** Customers come back to the shop's own page. */
  takesBack: boolean;
}

/** Two shops that differ in all that a shop can leave out. */
export const placesOf = ({ teaHouse, bookShop }: Record<'teaHouse' | 'bookShop', Shop>): Place[] => [
  {
    slug: 'tea-house',
    shop: teaHouse,
    takesBack: true,
    wares: [
      { name: 'Pot of green tea', price: '3500', currency: 'NGN' },
      { name: 'Tea and cake for two', price: '12000', currency: 'NGN' },
      { name: 'Tea set', price: '380000', currency: 'NGN' },
    ],
  },
  {
    slug: 'pagebound',
    shop: bookShop,
    takesBack: false,
    wares: [
      { name: 'Paperback', price: '12' },
      { name: 'First edition', price: '1200' },
      { name: 'Signed copy', price: '45', sentTo: 'TQ5pV1nB8kXrZ3mWc7YhJ2dFs9GuLe4aKt' },
    ],
  },
];
