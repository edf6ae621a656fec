let changes = 0;

/**
 * Says that an earlier answer of the servers may no longer hold: the user sent a command, was told of something, may have
 * missed being told, or wants to know anew.
 */
export const answersMayBeOld = () => {
  changes += 1;
};
export const changesSoFar = () => changes;
