import { useEffect } from 'react';
import { setTranslated } from '@/core/env';
import { isNativeApp } from '@/platform/target';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import type { EarnFund } from './records';

/** What a history is of, with the fund that it belongs to. */
export function FundHead({ title, fund }: { title: string; fund: EarnFund | null }) {
  useEffect(() => void setTranslated(title), [title]);
  return (
    <>
      {/* The phone's header says it already. */}
      {!isNativeApp && (
        <VText heading={1} type="h4">
          {title}
        </VText>
      )}
      {fund && (
        <CoinIconWithText icon={fund.coin_currency} size={24}>
          <RootLink isTarget to={{ type: 'root.earnFundDetails', payload: { id: fund.id } }}>
            {fund.name}
          </RootLink>
        </CoinIconWithText>
      )}
    </>
  );
}
