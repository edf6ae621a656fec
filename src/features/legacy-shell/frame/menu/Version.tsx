import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

interface Props {
  main_version: string;
  codepush_version: string;
  onSendBugReport: () => void;
  color: string;
}

const PRESSES = 4;
const PAUSE = 2000;

/** Which version runs. Who was told by our support how, sends a bug report from here: four presses, one soon after the other. */
export function Version({ main_version, codepush_version, onSendBugReport, color }: Props) {
  const [count, setCount] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const press = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setCount(0), PAUSE);
    if (count === PRESSES - 1) onSendBugReport();
    setCount(count + 1);
  };
  return (
    <Pressable onPress={press} disabled={count >= PRESSES} style={styles.place}>
      <Text style={[styles.text, { color }]}>{[main_version, codepush_version].filter(Boolean).join(' ')}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  place: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  text: { fontSize: 12, lineHeight: 18 },
});
