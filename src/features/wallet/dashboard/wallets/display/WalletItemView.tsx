import { memo, type ReactNode } from 'react';
import {
  type IconProps,
  InfoBlockWithLeftIcon,
  ResponsiveInlineList,
  useLgScreen,
  VerticalLayout,
  VTable,
} from '@/ui/classic';
import { COLORS } from '@/ui/kit/config/colors';
import type { CurrencyType } from '../records';

interface Props {
  currency: string;
  currencyType: CurrencyType;
  title: ReactNode;
  /** Below the title. */
  subtitle?: ReactNode;
  iconProps?: Partial<IconProps>;
  balanceInfo: ReactNode;
  /** What one can do with it. */
  extraInfo?: ReactNode;
  onDetailsClick?: () => void;
  /** Its screen stands beside the list. */
  isOpen?: boolean;
}

/** No name and no amount is broken where the list stands beside another pane. */
export const COLUMNS = {
  info: { flex: 2.5, minWidth: 184 },
  balance: { flex: 2.5, minWidth: 132 },
  actions: { flex: 6 },
};
const OPEN = { backgroundColor: COLORS.violet40 };

/** The frame of one wallet: side by side where there is room, else one below the other. */
export const WalletItemView = memo(
  ({ currency, currencyType, title, subtitle, iconProps, balanceInfo, extraInfo, onDetailsClick, isOpen }: Props) => {
    const info = <InfoBlockWithLeftIcon isCoin iconProps={iconProps} title={title} mainInfo={subtitle} />;
    return (
      <VTable.Row
        testID={`balance-${currencyType}-item ${currency}-balance-item`}
        onClick={onDetailsClick}
        style={isOpen && OPEN}
      >
        {useLgScreen() ? (
          <>
            <VTable.Data {...COLUMNS.info}>{info}</VTable.Data>
            <VTable.Data {...COLUMNS.balance} alignItems="flex-end">
              {balanceInfo}
            </VTable.Data>
            {extraInfo && (
              <VTable.Data {...COLUMNS.actions} alignItems="flex-end">
                {extraInfo}
              </VTable.Data>
            )}
          </>
        ) : (
          <VTable.Data>
            <VerticalLayout itemSpacing="xl">
              <ResponsiveInlineList itemSpacing="xs">
                {info}
                <ResponsiveInlineList.Item grow>{balanceInfo}</ResponsiveInlineList.Item>
              </ResponsiveInlineList>
              {extraInfo}
            </VerticalLayout>
          </VTable.Data>
        )}
      </VTable.Row>
    );
  },
);
