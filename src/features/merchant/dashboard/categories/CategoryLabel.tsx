import { translate } from '@/i18n';
import { IconWithText } from '@/ui/classic/IconWithText';

const looks = { payment: 'payments', product: 'products' } as const;

export const CategoryLabel = ({ category }: { category: keyof typeof looks }) => (
  <IconWithText icon={looks[category]} iconProps={{ size: 16 }} spacing="xs">
    {translate(looks[category])}
  </IconWithText>
);
