/** A style that gives its element the classes: the toolkit drops a `className` that is passed as a prop. */
export const classStyle = (className: string | undefined): object | undefined =>
  className
    ? {
        $$css: true,
        ...Object.fromEntries(
          className
            .split(' ')
            .filter(Boolean)
            .map(name => [name, name]),
        ),
      }
    : undefined;
