/** What can be turned off without its codes, once the support team knows who asks. */
export type RemovalAction = 'disable_authenticator!' | 'disable_touch_id!';
