import type { Clock } from '../../core/clock';

/** A change that comes by itself, so many seconds after the one before it. */
export type Step<Status> = [seconds: number, status: Status, explanation?: string];

/** Lets payments move on by themselves. A new course ends the one before it; an empty one just ends it. */
export function courses<Payment, Status>(
  clock: Clock,
  move: (payment: Payment, status: Status, explanation?: string) => void,
) {
  const coming = new Map<Payment, () => void>();
  return function follow(payment: Payment, [step, ...rest]: Step<Status>[]) {
    coming.get(payment)?.();
    coming.delete(payment);
    if (!step) return;
    const [seconds, ...change] = step;
    const next = () => {
      coming.delete(payment);
      move(payment, ...change);
      follow(payment, rest);
    };
    coming.set(payment, clock.after(seconds * 1000, next));
  };
}
