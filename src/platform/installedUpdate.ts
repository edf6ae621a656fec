/** The label of the over-the-air update that is running; nothing until it was read, or when there is none. */
export let CODE_PUSH_VERSION: string | undefined;

export const setCodePushVersion = (label: string | undefined) => {
  CODE_PUSH_VERSION = label;
};
