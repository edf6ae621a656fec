import { type ReactNode, useEffect, useRef } from 'react';
import { translate } from '@/i18n';
import type { OpenHandle } from '@/ui/base/props';
import { BottomSheet } from '@/ui/kit/BottomSheet';

interface Props {
  isVisible?: boolean;
  onHide(): void;
  backDropClosable?: boolean;
  children: ReactNode;
}

/** The way to a reward, step by step. Whoever leaves the page finds it closed when they come back. */
export function GuideSheet({ isVisible, onHide, backDropClosable, children }: Props) {
  const sheet = useRef<OpenHandle>(null);
  useEffect(() => {
    if (!isVisible) return sheet.current?.close();
    sheet.current?.open();
    return onHide;
  }, [isVisible]);
  return (
    <BottomSheet
      ref={sheet}
      testID="reward-guide"
      title={translate('how_to_get_your_reward')}
      onClose={onHide}
      backDropClosable={backDropClosable}
      scroll
    >
      {children}
    </BottomSheet>
  );
}
