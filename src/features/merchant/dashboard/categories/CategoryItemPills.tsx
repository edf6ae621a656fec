import { memo } from 'react';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectUserAllowedPaymentGatewayFeatures } from '@/core/session';
import { Pills } from '@/ui/classic/Pills';
import { categoryItems } from './categoryItems';

export const CategoryItemPills = memo(function CategoryItemPills({ category }: { category: string }) {
  const items = categoryItems(useSelector(selectUserAllowedPaymentGatewayFeatures), useStateGo());
  if (items.length === 0) return null;
  return <Pills testID="merchant-categories" items={items} initialValue={category} />;
});
