import { useCallback, useEffect, useRef, useState } from 'react';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n/translate';
import { copyToClipboard } from '@/platform/clipboard';

const SHOWN_FOR = 3000;

/**
 * Copies a value, and says for a while that it did. Only what really is on the clipboard counts: an old address pasted
 * into a payment is money lost.
 */
export function useCopy(value: unknown, onCopy?: () => void) {
  const [isCopied, setCopied] = useState(false);
  const returns = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const timers = returns.current;
    return () => {
      for (const timer of timers) clearTimeout(timer);
    };
  }, []);

  const copy = useCallback(async () => {
    try {
      await copyToClipboard(String(value));
    } catch {
      noticeError(translate('ui_copy_failed'));
      return;
    }
    setCopied(true);
    returns.current.add(setTimeout(() => setCopied(false), SHOWN_FOR));
    onCopy?.();
  }, [value, onCopy]);
  return { isCopied, copy };
}
