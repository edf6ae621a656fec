/** Gives the value after so many ms. */
export const waitForTimeOut = <Value>(ms: number, value?: Value): Promise<Value | undefined> =>
  new Promise(resolve => setTimeout(() => resolve(value), ms));

/** Fails after so many ms: for a race against something that must not take longer. */
export const throwWhenTimeOut = (ms: number, message: string): Promise<never> =>
  new Promise((_, reject) => setTimeout(() => reject(new Error(message)), ms));
