/** Who knows of the device's line comes after the first screen, and connects itself here. */
export const line = {
  /** A command goes out. Should no answer come, the returned function says whether it never left the device. */
  sends: () => () => false,
};
