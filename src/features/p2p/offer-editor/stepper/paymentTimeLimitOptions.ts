/** Minutes that a buyer can have for paying. */
export const paymentTimeLimitOptions = [15, 30, 45, 60];
