/** A style that gives its element the class: the toolkit drops a `className` that is passed as a prop. */
export const classStyle = (className: string | undefined): object | undefined =>
  className ? { $$css: true, [className]: className } : undefined;
