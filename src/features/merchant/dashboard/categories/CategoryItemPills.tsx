import { memo } from 'react';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectUserAllowedPaymentGatewayFeatures } from '@/core/session';
import { Pills } from '@/ui/classic/Pills';
import { Card } from '@/ui/kit/Card';
import { categoryItems } from './categoryItems';

export const CategoryItemPills = memo(function CategoryItemPills({ category }: { category: string }) {
  const items = categoryItems(useSelector(selectUserAllowedPaymentGatewayFeatures), useStateGo());
  if (items.length === 0) return null;
  return (
    <Card>
      <Pills testID="merchant-categories" items={items} initialValue={category} />
    </Card>
  );
});
