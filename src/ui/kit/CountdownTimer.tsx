import { placeholder } from '../pending';

export interface CountdownTimerProps {
  /** In seconds. */
  time: number;
  isCountUp?: boolean;
  autoStart?: boolean;
  testID?: string;
}

export const CountdownTimer = placeholder<CountdownTimerProps>('kit/CountdownTimer');
