import { nativeModule } from './nativeModule';

interface SoundPlayer {
  play(file: string): void;
  stop(file: string): void;
}

/** Plays a short sound that the host app holds, by its file. The answer silences it. An older host stays silent. */
export const playSound = (file: string): (() => void) => {
  const player = nativeModule<SoundPlayer>('SoundPlayer');
  player?.play(file);
  return () => player?.stop(file);
};
