/*
 * Builds `QrDialog` through `placeholder`; each prop is optional, `value` included.
 */
import { placeholder } from '../pending';

export interface QrDialogProps {
  open?: boolean;
  onClose?: () => void;
  value?: string;
}

export const QrDialog = placeholder<QrDialogProps>('atoms/QrDialog');
