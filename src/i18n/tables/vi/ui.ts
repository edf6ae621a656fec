import type { ui as english } from '../en/ui';
import type { Translated } from '../table';

export const ui: Translated<typeof english> = {};
