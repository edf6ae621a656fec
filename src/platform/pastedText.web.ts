let pasted: string | undefined;

// The field changes right after the event. Whatever changes it later was not this paste.
document.addEventListener(
  'paste',
  ({ clipboardData }) => {
    pasted = clipboardData?.getData('text').replace(/\s/g, '');
    setTimeout(() => {
      pasted = undefined;
    });
  },
  true,
);

/** What a field should hold after a paste; nothing when it was no paste that changed it. */
export const pastedText = (_before: string, after: string): string | undefined =>
  pasted && after.includes(pasted) ? after : pasted;
