import type { ReactNode } from 'react';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';

interface Props {
  title: string;
  isOpened: boolean;
  onClose(): void;
  children: ReactNode;
}

/** Shows something and asks nothing: its title has the way out. */
export const InfoDialog = ({ children, ...dialog }: Props) => (
  <ConfirmDialog {...dialog} modalSize="md" hideCancelButton hideConfirmButton body={children} />
);
