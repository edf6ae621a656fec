/*
 * Lays out a label and its value, putting a colon after the label in the row but not in the title
 * of the help popup.
 */
import type { ReactNode } from 'react';
import { withColon } from '@/i18n';
import { InfoPopup } from '@/ui/classic/InfoPopup';
import { Fact } from '@/ui/shared/Facts';

interface Props {
  label: string;
  /** Opens behind an icon. */
  help?: ReactNode;
  children: ReactNode;
}

/** One fact of an order. */
export const OrderRow = ({ label, help, children }: Props) => (
  <Fact label={withColon(label)} help={help && <InfoPopup title={label} message={help} iconProps={{ size: 14 }} />}>
    {children}
  </Fact>
);
