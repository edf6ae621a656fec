/*
 * Draws the tabs that narrow a coin list by kind, turning a `CoinType` into a tab position and a
 * pressed position back into a `CoinType`; the parent holds the choice.
 */
import { translate } from '@/i18n';
import { FilledTab } from '@/ui/kit/FilledTab';

export type CoinType = 'all' | 'coin' | 'fiat' | 'mirvalo';

/** The sister product's coins stand last: they are not always there. */
const tabs = [
  { value: 'all', name: () => translate('forum_all_tab') },
  { value: 'coin', name: () => translate('top_coins') },
  { value: 'fiat', name: () => translate('fiat_currencies') },
  { value: 'mirvalo', name: () => 'Mirvalo' },
] as const;

interface Props {
  coinType: CoinType;
  handleChangeCoinType(type: CoinType): void;
  /**
   * When false, `slice(0, -1)` cuts the last of the four tabs. The other three keep their
   * positions, so both index lookups can go on using the full list.
   */
  isMirvaloPublished: boolean;
}

export const CoinTypeFilter = ({ coinType, handleChangeCoinType, isMirvaloPublished }: Props) => (
  <FilledTab
    size="extra-small"
    tabs={tabs
      .slice(0, isMirvaloPublished ? undefined : -1)
      .map(({ name, value }) => ({ name: name(), testID: `coin-type-${value}` }))}
    currentTabIndex={tabs.findIndex(({ value }) => value === coinType)}
    onChangeTab={index => handleChangeCoinType(tabs[index]?.value ?? 'all')}
  />
);
