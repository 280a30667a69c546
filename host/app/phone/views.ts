import type { Root } from '../roots';

const element = (className: string, ...children: (string | Node)[]): HTMLElement => {
  const node = document.createElement('div');
  node.className = className;
  node.append(...children);
  return node;
};

const button = (className: string, onPress: () => void, ...children: (string | Node)[]): HTMLElement => {
  const node = document.createElement('button');
  node.className = className;
  node.append(...children);
  node.addEventListener('click', onPress);
  return node;
};

/** The native app's own start: a tile for each root that this build has. */
export const homeScreen = (roots: readonly Root[], onPress: (root: string) => void): HTMLElement =>
  element(
    'screen home',
    element('greeting', 'Tavreno'),
    element('hint', 'The native app’s home. Open a bundle:'),
    element(
      'tiles',
      ...roots.map(({ name, title }) =>
        button('tile', () => onPress(name), element('initial', title.slice(0, 1)), title),
      ),
    ),
  );

/** A screen that belongs to the native app: only its name is known here. */
export const ownScreen = (title: string, note: string, onBack: () => void): HTMLElement =>
  element('screen own', element('bar', button('back', onBack, '‹'), title), element('note', note));

/** What a native app shows while a bundle loads. */
export const splash = (): HTMLElement =>
  element(
    'splash',
    element('wheel'),
    'Preparing the bundle …',
    element('patience', 'The first build takes up to a minute.'),
  );

export const problem = (message: string): HTMLElement => {
  const text = document.createElement('pre');
  text.textContent = message;
  const view = element('problem', element('title', 'This didn’t start'), text);
  view.role = 'alert';
  return view;
};

export const emptyScreen = (): HTMLElement => element('screen');
