/** The colour of a risk; whatever is neither high nor medium is a low one. */
export function riskLevelToTextVariant(level: string) {
  if (level === 'high') return 'danger';
  return level === 'medium' ? 'warning' : 'success';
}
