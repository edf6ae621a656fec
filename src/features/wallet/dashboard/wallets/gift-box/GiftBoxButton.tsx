import { memo, useEffect } from 'react';
import { host } from '@/platform/host';
import { isWeb, isWebviewApp } from '@/platform/target';
import { FloatingGiftBox } from './FloatingGiftBox';
import { GiftBoxLink } from './GiftBoxLink';
import type { GiftBox } from './records';

export interface GiftBoxButtonProps {
  giftBox?: GiftBox | null;
  /** From the lower edge of the screen, where the box floats above the page. */
  bottom?: number;
  onReload(): void;
  /** Opened instead of the box's own link. */
  giftBoxLink?: string;
}

/** Opens what the exchange has for the user. Until it is known where that is, a press asks once more. */
export const GiftBoxButton = memo(({ giftBox, bottom, onReload, giftBoxLink }: GiftBoxButtonProps) => {
  useEffect(onReload, []);
  if (isWebviewApp) return null;
  const link = giftBoxLink ?? giftBox?.link;
  return isWeb && !host.MOBILE_WEB ? (
    <GiftBoxLink {...{ link, onReload }} />
  ) : (
    <FloatingGiftBox {...{ link, bottom, onReload }} />
  );
});
