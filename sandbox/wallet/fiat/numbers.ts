import { service } from '../../core/service';

/** Deposits and withdrawals are counted together: a number names one of them. */
export const fiatNumbers = service(() => {
  let last = 0;
  return {
    next() {
      last += 1;
      return last;
    },
  };
});
