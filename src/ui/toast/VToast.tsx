import { useLayoutEffect } from 'react';
import { setToaster } from '@/core/toast';
import { ToastPlace } from './ToastPlace';
import { Toasts } from './Toasts';
import { toaster } from './toasts';

/** Where notices appear: once in every app, outside its store. */
export function VToast() {
  // Before the effects of the first page, which may have something to say.
  useLayoutEffect(() => {
    setToaster(toaster);
    return () => setToaster(undefined);
  }, []);
  return (
    <ToastPlace>
      <Toasts />
    </ToastPlace>
  );
}
