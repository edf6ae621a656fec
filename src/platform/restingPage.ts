/** On phones the presses rest by themselves. */
export {};
