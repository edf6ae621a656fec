/*
 * Draws the kinds of coin as tabs and turns a tab's index back into a CoinType, falling back to
 * 'all' for an index outside the list.
 */
import { translate } from '@/i18n';
import { FilledTab } from '@/ui/kit/FilledTab';

export type CoinType = 'all' | 'coin' | 'fiat';

/**
 * The order decides the index in both directions: 'coin' is 1.
 */
const tabs = [
  { label: 'forum_all_tab', value: 'all' },
  { label: 'top_coins', value: 'coin' },
  { label: 'fiat_currencies', value: 'fiat' },
] as const;

interface Props {
  coinType: CoinType;
  handleChangeCoinType(type: CoinType): void;
}

export const CoinTypeFilter = ({ coinType, handleChangeCoinType }: Props) => (
  <FilledTab
    size="extra-small"
    tabs={tabs.map(({ label, value }) => ({ name: translate(label), testID: `coin-type-${value}` }))}
    currentTabIndex={tabs.findIndex(({ value }) => value === coinType)}
    onChangeTab={index => handleChangeCoinType(tabs[index]?.value ?? 'all')}
  />
);
