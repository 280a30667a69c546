import type { NuggetPageModule } from '../../../../packages/common/platform/NuggetSDK.web';
import type { NuggetAuthDelegate } from '../../../../packages/common/platform/nuggetTypes';
import type { Sdk } from '../Sdk';

interface Said {
  who: string;
  text: string;
}

const element = (tag: string, text = ''): HTMLElement => {
  const made = document.createElement(tag);
  made.textContent = text;
  return made;
};

/** The chat's own page. Whoever sits at the phone also answers, in a way. */
const show = async (delegate: NuggetAuthDelegate, said: Said[]): Promise<void> => {
  if (document.querySelector('[data-testid=supportChatPage]')) return;
  const page = document.createElement('dialog');
  page.className = 'share';
  page.dataset.testid = 'supportChatPage';
  const talk = element('div', 'Signing in …');
  talk.setAttribute('role', 'log');
  const close = element('button', 'Close');
  close.addEventListener('click', () => page.remove());
  page.addEventListener('cancel', () => page.remove());
  page.append(element('strong', 'Support'), talk, close);
  document.body.append(page);
  page.showModal();

  const { accessToken } = await delegate.getAuthInfo();
  if (!accessToken) return void (talk.textContent = 'You can’t be signed in to the chat. Try again later.');

  const draw = (): void =>
    talk.replaceChildren(...said.map(({ who, text }) => element('p', `${who}: ${text}`)));
  const say = (who: string, text: string): void => {
    said.push({ who, text });
    draw();
  };
  if (said.length) draw();
  else say('Support', 'Hello, a person is here. How can we help?');

  const form = document.createElement('form');
  const input = document.createElement('input');
  input.ariaLabel = 'Message to support';
  input.placeholder = 'Your message';
  form.append(input, element('button', 'Send'));
  form.addEventListener('submit', (event) => {
    event.preventDefault();
    if (!input.value.trim()) return;
    say('You', input.value);
    say('Support', 'Thank you. We look into it.');
    input.value = '';
  });
  close.before(form);
};

/** Each instance has its own conversation: it belongs to the one for whom the app has made it. */
const getInstance: NuggetPageModule['getInstance'] = () => {
  const said: Said[] = [];
  let delegate: NuggetAuthDelegate | undefined;
  return {
    setAuthDelegate: (given) => {
      delegate = given;
    },
    openLink: (link) => {
      if (delegate && link.includes('unified-support/conversation')) void show(delegate, said);
    },
  };
};

// Handed over whole, as the gateways are: what it is told of a person doesn't enter the page's log.
export const supportChat: Sdk = { modules: () => ({ NuggetSDK: { connect: () => ({ getInstance }) } }) };
