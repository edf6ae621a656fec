import type { useStateGo } from '@/core/location';
import { CategoryLabel } from './CategoryLabel';

/** Right of a merchant → the list that it opens. */
const CATEGORIES: Record<string, 'payment' | 'product'> = { charge: 'payment', product: 'product' };

/** A pill for each list that this merchant has, in the order of their rights. */
export const categoryItems = (rights: string[] = [], stateGo: ReturnType<typeof useStateGo>) =>
  [...new Set(rights)]
    .flatMap(right => CATEGORIES[right] ?? [])
    .map(category => {
      const to = { type: 'root.merchantDashboard', payload: { category } };
      return {
        name: category,
        value: category,
        label: <CategoryLabel category={category} />,
        to,
        onClick: () => stateGo(to),
      };
    });
