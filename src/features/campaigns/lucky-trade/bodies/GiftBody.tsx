import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isNativeApp } from '@/platform/target';
import { VImage } from '@/ui/classic/VImage';
import { Icon } from '@/ui/kit/Icon';
import { LuckyTradeShareBar } from '../LuckyTradeShareBar';

interface Props {
  icon: string;
  /** A campaign's own, in place of the icon. */
  picture?: string;
  children: ReactNode;
}

/** A picture, what came of the draw, and a way to tell friends. */
export const GiftBody = ({ icon, picture, children }: Props) => (
  <View style={styles.body}>
    {picture ? <VImage src={picture} width={100} height={100} /> : <Icon name={icon} size={100} color="primaryA" />}
    {children}
    {!isNativeApp && <LuckyTradeShareBar />}
  </View>
);

const styles = StyleSheet.create({ body: { alignItems: 'center', gap: 20 } });
