import { placeholder } from '../pending';

export interface OTPInputProps {
  /** Told when all digits are there. */
  onComplete?(code: string): void;
  testID?: string;
}

export const OTPInput = placeholder<OTPInputProps>('kit/OTPInput');
