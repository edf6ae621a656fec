import type { Faults } from '../form/faultsOf';
import type { Sending } from '../form/sendingOf';

/** What the fields of every way of sending are given. What is typed they read from the form around them. */
export interface ModeFormProps extends Sending {
  /** What is missing or wrong at the moment. */
  faults: Faults;
  /** The user who has the typed name. */
  receiver?: string;
  switchLayer(layer: string | null): void;
}
