import { placeholder } from '../pending';

export interface CountupTimerProps {
  /** Unix time in seconds. */
  startTime: number;
}

export const CountupTimer = placeholder<CountupTimerProps>('components/CountupTimer');
