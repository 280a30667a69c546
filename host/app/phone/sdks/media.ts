/*
 * Makes the app's short sounds with an oscillator, and passes on the choice to silence animations.
 * play keeps an AudioContext for each file name, so playing a name again cuts off its earlier
 * sound, while different names can sound together.
 */
import type { Sdk } from '../Sdk';

type Play = (context: AudioContext, out: GainNode) => void;

const tone = (context: AudioContext, out: GainNode, from: number, to: number, length: number): void => {
  const sound = context.createOscillator();
  sound.frequency.setValueAtTime(from, context.currentTime);
  sound.frequency.exponentialRampToValueAtTime(to, context.currentTime + length);
  sound.connect(out);
  sound.start();
  sound.stop(context.currentTime + length);
};

/** The sounds that the native app holds. */
const SOUNDS: Record<string, Play> = {
  'bubblepop.mp3': (context, out) => tone(context, out, 320, 1400, 0.12),
  'tap.mp3': (context, out) => tone(context, out, 900, 240, 0.09),
};

const createSoundPlayer = () => {
  const playing = new Map<string, AudioContext>();
  const stop = (file: string): void => {
    // Closing the context ends whatever still sounds in it; a name that isn't playing is passed
    // over.
    void playing.get(file)?.close();
    playing.delete(file);
  };
  const play = (file: string): void => {
    stop(file);
    const sound = SOUNDS[file];
    // An unknown name stays silent and raises no error.
    if (!sound) return;
    const context = new AudioContext();
    const out = context.createGain();
    out.gain.setValueAtTime(0.25, context.currentTime);
    // Fades out so that the tone doesn't end harshly. It stops at 0.01 because an exponential ramp
    // can't reach zero.
    out.gain.exponentialRampToValueAtTime(0.01, context.currentTime + 0.2);
    out.connect(context.destination);
    playing.set(file, context);
    sound(context, out);
  };
  return { play, stop };
};

export const media: Sdk = {
  choices: {
    animations: {
      title: 'Animations, from the next start',
      options: { '': 'Play', silent: 'Never load, and report nothing' },
    },
  },
  modules: ({ choice }) => ({
    SoundPlayer: createSoundPlayer(),
    SilentAnimations: choice('animations') === 'silent' ? {} : undefined,
  }),
};
