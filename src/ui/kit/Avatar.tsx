import { placeholder } from '../pending';

export interface AvatarProps {
  name: string;
  mine?: boolean;
}

export const Avatar = placeholder<AvatarProps>('kit/Avatar');
