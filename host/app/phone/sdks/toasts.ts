import type { Sdk } from '../Sdk';

// As Android numbers them. Any other place is the bottom, any other duration the short one.
const LONG = 1;
const TOP = 49;
const CENTER = 17;

/** The native side counts offsets in the screen's pixels: three to a point on a phone 360 points wide. */
const PIXELS_A_POINT = 3;

const showFor = async (element: HTMLElement, milliseconds: number): Promise<void> => {
  document.body.append(element);
  await new Promise<void>((resolve) => setTimeout(() => resolve(), milliseconds));
  element.remove();
};

const toastElement = (os: string, message: string): HTMLElement => {
  const element = document.createElement('div');
  element.className = `toast ${os}`;
  element.role = 'status';
  element.textContent = message;
  return element;
};

/** Android shows one toast after the other, each where the app wants it. */
const createAndroidToasts = () => {
  let last = Promise.resolve();
  const show = (
    message: string,
    duration: number,
    gravity: number,
    xOffset: number,
    yOffset: number,
  ): void => {
    const element = toastElement('android', message);
    const x = xOffset / PIXELS_A_POINT;
    const y = yOffset / PIXELS_A_POINT;
    if (gravity === TOP) element.style.top = `${y}px`;
    else if (gravity === CENTER) element.style.top = `calc(50% + ${y}px)`;
    else element.style.bottom = `${y}px`;
    element.style.translate = `calc(-50% + ${x}px) ${gravity === CENTER ? '-50%' : '0'}`;
    last = last.then(() => showFor(element, duration === LONG ? 3500 : 2000));
  };
  return { show };
};

/** On iOS the host draws its own: a new one takes the place of the old. */
const createIosToasts = () => {
  let shown: HTMLElement | undefined;
  return {
    showToast: (message: string): void => {
      shown?.remove();
      shown = toastElement('ios', message);
      void showFor(shown, 2500);
    },
  };
};

export const toasts: Sdk = {
  modules: ({ os }) => {
    if (os === 'ios') return { ToastModule: createIosToasts() };
    return { AndroidToast: createAndroidToasts() };
  },
};
