import type { ReactNode } from 'react';
import { AutoWrappedInlineList, useLgScreen, VButton, type VButtonProps } from '@/ui/classic';

/** Wide screens have room for links; on narrow ones the buttons of a row share its width. */
export const useButtonStyles = (size: VButtonProps['size'], variant: string) =>
  useLgScreen() ? ({ size: 'md', variant: 'link', block: false } as const) : { size, variant, block: true };

interface Props extends Pick<VButtonProps, 'outline' | 'disabled' | 'testID'> {
  label: string;
  /** On narrow screens. */
  variant: string;
  handleAction: () => void;
  /** What the button opens, drawn beside it. */
  children?: ReactNode;
}

/** One thing that can be done with a currency. */
export function ActionButton({ label, variant, handleAction, children, ...button }: Props) {
  const look = useButtonStyles('xs', variant);
  return (
    <AutoWrappedInlineList.Item grow={look.block}>
      <VButton {...button} {...look} onClick={handleAction}>
        {label}
      </VButton>
      {children}
    </AutoWrappedInlineList.Item>
  );
}
