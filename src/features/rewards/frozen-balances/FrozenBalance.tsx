import type { Amount } from '@/core/amounts';
import { translate } from '@/i18n';
import { isBuilt, type RouteAction } from '@/navigation';
import { RootLink } from '@/ui/shared/RootLink';
import { exactText } from './exactText';
import { FrozenEntry } from './FrozenEntry';

interface Props {
  label: string;
  amount?: Amount;
  currency: string;
  /** Where the reason can be seen. */
  linkTo?: RouteAction;
}

/** Part of a balance that waits for something. Nothing when nothing does. */
export function FrozenBalance({ label, amount, currency, linkTo }: Props) {
  if (!(Number(amount) > 0)) return null;
  return (
    <FrozenEntry testID="frozen-balance" amount={exactText(amount, currency)} why={label}>
      {linkTo && isBuilt(linkTo.type) && (
        <RootLink to={linkTo} isTarget>
          {translate('frozen_see_details')}
        </RootLink>
      )}
    </FrozenEntry>
  );
}
