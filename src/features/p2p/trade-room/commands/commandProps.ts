import type { TradeWithRole } from '../records';
import type { Commands } from './useCommands';

/** Commands that cannot be taken back are asked about first. */
export type Question = 'mark_as_paid' | 'cancel' | 'unpick' | 'release' | 'dispute';

export interface CommandProps {
  tradeWithRole: TradeWithRole;
  commands: Commands;
  ask(question: Question): void;
}
