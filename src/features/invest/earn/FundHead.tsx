import { PageHead } from '@/navigation/location/PageHead';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { RootLink } from '@/ui/shared/RootLink';
import type { EarnFund } from './records';

interface Props {
  title: string;
  fundId: string;
}

/** What a history is called. "Back" leads to its fund. */
export const FundHead = ({ title, fundId }: Props) => (
  <PageHead title={title} back={{ type: 'root.earnFundDetails', payload: { id: fundId } }} />
);

/** The fund that a history belongs to. */
export const FundName = ({ fund }: { fund: EarnFund }) => (
  <CoinIconWithText icon={fund.coin_currency} size={24}>
    <RootLink isTarget to={{ type: 'root.earnFundDetails', payload: { id: fund.id } }}>
      {fund.name}
    </RootLink>
  </CoinIconWithText>
);
