import type { Accelerometer } from '../../../../packages/common/platform/accelerometer.web';
import type { Sdk } from '../Sdk';

const PUSH = 3;
const SHAKES = 8;
/** Between two turns of a hand. */
const SWING = 60;
const KEYS: Readonly<Record<string, number | undefined>> = { ArrowRight: PUSH, ArrowLeft: -PUSH };

/** A button that shakes the phone. It is there while an app feels for it; the arrow keys push the phone to a side. */
const shakeButton = (push: (x: number) => void): HTMLElement => {
  const button = document.createElement('button');
  button.textContent = 'Shake';
  Object.assign(button.style, {
    position: 'fixed',
    right: '12px',
    bottom: '12px',
    zIndex: '10',
    padding: '8px 16px',
    border: '0',
    borderRadius: '18px',
    background: '#ffffff',
    boxShadow: '0 2px 8px #00000055',
  });
  button.addEventListener('click', () => {
    for (let turn = 0; turn < SHAKES; turn += 1)
      setTimeout(() => push(turn % 2 ? -PUSH : PUSH), turn * SWING);
  });
  return button;
};

export const accelerometer: Sdk = {
  modules: () => {
    const listen: Accelerometer['listen'] = (onReading) => {
      const button = shakeButton(onReading);
      const turn = ({ key }: KeyboardEvent): void => {
        const push = KEYS[key];
        if (push) onReading(push);
      };
      document.body.append(button);
      window.addEventListener('keydown', turn);
      return () => {
        button.remove();
        window.removeEventListener('keydown', turn);
      };
    };
    return { Accelerometer: { listen } };
  },
};
