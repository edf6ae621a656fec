import { placeholder } from '../pending';

export interface CountdownTimerProps {
  /** In ms, as `interval`. */
  initialTimeRemaining: number;
  interval?: number;
  size?: number;
}

export const CountdownTimer = placeholder<CountdownTimerProps>('shared/CountdownTimer');
