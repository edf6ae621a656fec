/** Finished pages never ask for this: the toolkit checks styles only during development. */
export const validate = () => {};
