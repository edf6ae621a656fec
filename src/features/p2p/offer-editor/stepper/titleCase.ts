/** Words as a label shows them: "fast_release" is "Fast Release" when `separator` is "_". */
export const titleCase = (text?: string, separator = ' ') =>
  (text ?? '')
    .toLowerCase()
    .split(separator)
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
