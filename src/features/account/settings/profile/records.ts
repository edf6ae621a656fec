/** How much others see of what somebody has traded. */
export const VOLUME_MODES = ['exact', 'hidden'] as const;
