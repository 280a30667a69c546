import type { Sdk } from '../Sdk';

const MESSAGES = '/api/phone-network/messages';
const SHOWN_FOR = 8000;

/** As a phone announces a text message: over everything, for a while. */
const announce = (text: string): void => {
  const notice = document.createElement('div');
  notice.className = 'toast ios';
  notice.role = 'log';
  notice.ariaLabel = 'Text message';
  notice.textContent = text;
  Object.assign(notice.style, { top: '12px', bottom: 'auto', textAlign: 'left', width: '86%' });
  document.body.append(notice);
  setTimeout(() => notice.remove(), SHOWN_FOR);
};

type Listener = (message: string) => void;

/** The text messages that the services send. One can only come after a call to them. */
const receiveMessages = (receive: Listener): void => {
  let seen: number | undefined;
  const look = async (): Promise<void> => {
    const answer = await fetch(MESSAGES);
    if (!answer.ok) return;
    const all = (await answer.json()) as string[];
    // What came before this phone was switched on is old, and a back end that was reset begins anew.
    const fresh = seen === undefined ? [] : all.slice(seen > all.length ? 0 : seen);
    seen = all.length;
    fresh.forEach(receive);
  };
  look().catch(() => {});
  new PerformanceObserver((calls) => {
    if (calls.getEntries().some(({ name }) => /otp|forgot-password|reminders/.test(name)))
      look().catch(() => {});
  }).observe({ type: 'resource' });
};

export const textMessages: Sdk = {
  modules: ({ screens }) => {
    const listeners = new Set<Listener>();
    receiveMessages((message) => {
      announce(message);
      listeners.forEach((listener) => listener(message));
    });
    return {
      SmsRetriever: {
        listen: (listener: Listener) => {
          listeners.add(listener);
          const stop = screens.onMessage(listener);
          return () => {
            listeners.delete(listener);
            stop();
          };
        },
      },
    };
  },
};
