let label: string | undefined;

/** The label of the over-the-air update that is running; nothing until it was read, or when there is none. */
export const getUpdateLabel = () => label;
export const setUpdateLabel = (next: string | undefined) => {
  label = next;
};
