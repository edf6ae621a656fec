/** How long the ring takes to come round, in ms. */
export const TURN = 30_000;
