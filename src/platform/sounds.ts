/*
 * Plays short sounds on the phone, mixed with whatever else is playing and silent when the phone
 * is muted. Each name keeps one player in `players`, made at its first use and used again until it
 * fails.
 */
import type { AudioPlayer, AudioSource } from 'expo-audio';
import type { SoundName, SoundService } from './records';
import { soundFiles } from './soundFiles';

const players = new Map<SoundName, AudioPlayer>();

export const { playSound }: SoundService = {
  async playSound(name) {
    const { createAudioPlayer, setAudioModeAsync } = await import('expo-audio');
    await setAudioModeAsync({
      interruptionMode: 'mixWithOthers',
      playsInSilentMode: false,
      allowsRecording: false,
      shouldPlayInBackground: false,
      shouldRouteThroughEarpiece: false,
    });
    const player = players.get(name) ?? createAudioPlayer(soundFiles[name] as AudioSource);
    players.set(name, player);
    try {
      // A player that has reached its end stays there, so it is wound back before each start.
      await player.seekTo(0);
      player.play();
    } catch (error) {
      players.delete(name); // the next time begins with a new player
      player.remove();
      throw error;
    }
  },
};
