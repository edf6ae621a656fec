import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { useRedirectAfterLogin } from '@/features/account/login';
import { selectLocationProjectId } from '../../store/projectSlice';

interface Options<Values> {
  /** The form is filled in. */
  onConfirm(values: Values): void;
  /** It is over, whatever came of it. */
  onReset(): void;
}

/** An order in two steps: the form, and then what comes of it, to be confirmed. Who is signed out logs in first. */
export function useMarketplaceFormDialog<Values>({ onConfirm, onReset }: Options<Values>) {
  const [isDialogOpen, setDialogOpen] = useState(false);
  const [isConfirmDialogOpen, setConfirmDialogOpen] = useState(false);
  const isLoggedIn = useIsLoggedIn();
  const id = useSelector(selectLocationProjectId);
  const redirectAfterLogin = useRedirectAfterLogin();
  return {
    isDialogOpen,
    isConfirmDialogOpen,
    handleFormDialogOpen() {
      if (isLoggedIn) setDialogOpen(true);
      else redirectAfterLogin({ type: 'root.artuvo.project', payload: { id } });
    },
    handleFormDialogClose: () => setDialogOpen(false),
    handleFormDialogConfirm(values: Values) {
      setDialogOpen(false);
      setConfirmDialogOpen(true);
      onConfirm(values);
    },
    handleConfirmDialogClose() {
      setDialogOpen(false);
      setConfirmDialogOpen(false);
      onReset();
    },
  };
}
