/*
 * Mounts the loan list only for a logged-in user; others are asked to log in.
 */
import { useIsLoggedIn } from '@/core/session';
import { LogInFirst } from '../LogInFirst';
import { ActiveLoanContainer } from './ActiveLoanContainer';

export const LoansTab = () => (useIsLoggedIn() ? <ActiveLoanContainer /> : <LogInFirst />);
