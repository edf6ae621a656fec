import type { ReactNode } from 'react';
import { View } from 'react-native';
import { renderHideBalance } from '@/core/accounts/hiding';
import type { Amount } from '@/core/amounts';
import { beforeValue } from '@/i18n';
import type { RouteAction } from '@/navigation';
import { type AnyColor, PlainText } from '@/ui/classic';
import { RootLink } from '@/ui/shared';

interface ClickableItemProps {
  to: RouteAction;
  clickable?: boolean;
  testID?: string;
  children: ReactNode;
}

/** Leads to a page when it can. */
const ClickableItem = ({ to, clickable = true, testID, children }: ClickableItemProps) =>
  clickable ? (
    <RootLink to={to} variant="none" testID={testID}>
      {children}
    </RootLink>
  ) : (
    <View testID={testID}>{children}</View>
  );

interface Props extends Omit<ClickableItemProps, 'children'> {
  label: string;
  amount: Amount;
  currency: string;
  color?: AnyColor;
}

/** A balance with its name, which leads to where it can be read more of it. */
export const BalanceItem = ({ label, amount, currency, color, ...item }: Props) => (
  <ClickableItem {...item}>
    <PlainText
      color={color}
    >{`${beforeValue(label)}${renderHideBalance(amount, currency, { unitFormat: 'unit' })}`}</PlainText>
  </ClickableItem>
);
