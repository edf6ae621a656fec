import { View } from 'react-native';
import { toLowerCase } from '@/core/amounts/strings';
import { Initials } from '../base/Initials';
import { Picture } from '../base/Picture';

export interface CoinIconProps {
  /** The code of a coin or of a country's money, in any case. */
  coin: string;
  size?: number;
}

/** A coin's logo; where there is none, its sign or first letters. */
export function CoinIcon({ coin, size = 24 }: CoinIconProps) {
  const code = toLowerCase(coin);
  return (
    <View>
      <Picture source={`/coins/${code}`} size={size} fallback={<Initials of={code} size={size} />} />
    </View>
  );
}
