import type { ReactNode } from 'react';
import type { VTextProps } from '@/ui/kit/VText';

/** One fact that somebody needs for a payment in their banking app. */
export interface DetailsRow {
  title?: string;
  data: ReactNode;
  dataCustomProps?: Pick<VTextProps, 'color' | 'testID'>;
  copiable?: boolean;
  copyOptions?: {
    /** The bare value, as a banking app takes it. */
    value: string;
    /** The field's name. */
    name?: string;
    disabled?: boolean;
    currency?: string;
    formattedValue?: string;
  };
  /** What has to be known about the value, below it. */
  extraComponent?: ReactNode;
  /** Forgotten most often: it stands on yellow. */
  standsOut?: boolean;
}
