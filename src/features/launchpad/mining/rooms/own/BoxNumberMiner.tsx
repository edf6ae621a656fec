/*
 * Shows a head count in a coloured lozenge: 3 of 5 reads "3 / 5" as a warning, 5 of 5 turns to
 * success, and a need of 0 leaves the bare count.
 */
import { Lozenge } from '@/ui/classic/Lozenge';

interface Props {
  numberCurrent: number;
  NumberNeed?: number;
  /** A challenge takes everybody: only who is there counts. */
  isChallenge?: boolean;
}

export const BoxNumberMiner = ({ numberCurrent, NumberNeed, isChallenge }: Props) => (
  <Lozenge variant={NumberNeed !== undefined && numberCurrent >= NumberNeed ? 'success' : 'warning'}>
    {isChallenge || !NumberNeed ? `${numberCurrent}` : `${numberCurrent} / ${NumberNeed}`}
  </Lozenge>
);
