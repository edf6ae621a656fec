import { useEffect, useRef } from 'react';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { Message } from '@/ui/classic/Message';

interface Props {
  isBeingProcessed: boolean;
  createError?: string | null;
  resetCreateSwapResult(): void;
}

/** In ms. */
const LONG_ENOUGH_TO_READ = 5000;

function Outcome({ message, type, onClose }: { message: string; type: 'warning' | 'danger'; onClose(): void }) {
  const close = useRef(onClose);
  close.current = onClose;
  useEffect(() => {
    const timer = setTimeout(() => close.current(), LONG_ENOUGH_TO_READ);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Alert testID="swap-outcome" variant={type} dismissible onDismiss={onClose}>
      <Message type={type} message={message} />
    </Alert>
  );
}

/** What became of a swap that was asked for. It goes by itself; an error is given its own time to be read. */
export function renderAlert({ isBeingProcessed, createError, resetCreateSwapResult: onClose }: Props) {
  if (createError) return <Outcome key={createError} type="danger" message={createError} onClose={onClose} />;
  if (!isBeingProcessed) return null;
  return <Outcome key="processed" type="warning" message={translate('swap_order_being_processed')} onClose={onClose} />;
}
