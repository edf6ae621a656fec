/** How one side of a chat looks. The colours are the kit's. */
export interface MessagePrefs {
  showUserName: boolean;
  msgBgColor: string;
  avatarBgColor?: string;
  /** Where the avatar stands. */
  flexDirection?: 'row' | 'row-reverse';
}

export const SYSTEM: MessagePrefs = { showUserName: true, msgBgColor: 'violet40' };
export const OWN: MessagePrefs = {
  showUserName: false,
  msgBgColor: 'lightPurple900',
  avatarBgColor: 'lightPurple400',
  flexDirection: 'row-reverse',
};
export const PARTNER: MessagePrefs = {
  showUserName: true,
  msgBgColor: 'orange50',
  avatarBgColor: 'orange200',
  flexDirection: 'row',
};
