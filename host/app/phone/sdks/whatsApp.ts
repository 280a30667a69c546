/*
 * Shows a chat in a dialog, where sending the waiting message brings a login link for the chosen
 * person. The Sdk entry adds only the choice and no module; the chat is opened by a direct call
 * that brings the choice and a way to open links.
 */
import config from '../../../../config/development.json';
import type { Sdk, SdkPhone } from '../Sdk';

// WhatsApp, with the account that answers those who want to log in.

const line = (tag: string, text: string): HTMLElement => {
  const element = document.createElement(tag);
  element.textContent = text;
  return element;
};

/** Opens it with a message that waits to be sent. The answer has a link to tap. */
export const openWhatsApp = (
  address: string,
  choice: SdkPhone['choice'],
  openLink: (link: string) => void,
): void => {
  const person = choice('whatsApp') || 'priya-nair';
  // Thrown before anything is drawn, so no dialog is left behind.
  if (person === 'missing') throw new Error('No app opens this address');
  const chat = document.createElement('dialog');
  chat.className = 'share';
  const button = (name: string, act: () => void): HTMLElement => {
    const element = line('button', name);
    element.addEventListener('click', act);
    return element;
  };
  const send = button('Send', () => {
    const link = `https://${config.WEBSITE_HOST}/whatsapp-login?token=${encodeURIComponent(person)}`;
    // Takes the place of Send, so each chat sends its message once.
    send.replaceWith(
      line('p', 'Tavreno: Tap to log in'),
      button('Log in to Tavreno', () => {
        chat.remove();
        openLink(link);
      }),
    );
  });
  // Needs an absolute address, or the constructor throws. The text comes out decoded:
  // "?text=Log%20in" gives "Log in".
  const text = new URL(address).searchParams.get('text') ?? '';
  chat.append(
    line('strong', 'WhatsApp'),
    line('p', `You: ${text}`),
    send,
    button('Close', () => chat.remove()),
  );
  document.body.append(chat);
  chat.showModal();
};

export const whatsApp: Sdk = {
  choices: {
    whatsApp: {
      title: 'WhatsApp',
      options: {
        '': 'is Priya Nair’s',
        'arjun-mehta': 'is Arjun Mehta’s',
        unknown: 'is somebody’s who has no account',
        missing: 'isn’t on the phone',
      },
    },
  },
  modules: () => ({}),
};
