import type { Sdk } from '../Sdk';

const ORDERS: Readonly<Record<string, string | undefined>> = {
  tavrenoPremium: 'the premium plan',
  tavrenoPromise: 'the Promise plan',
  payPerProperty: 'the details of one home',
};

const SHOWN = 4000;

/** The native app began an order on a screen of its own, and would go on there. Here it says what it has heard. */
export const orderStates: Sdk = {
  modules: () => ({
    NewBridgeModule: {
      processTpOrderStates: (status: string, kind: string): void => {
        const note = document.createElement('div');
        note.className = 'toast ios';
        note.role = 'status';
        // Most sheets leave this place free.
        Object.assign(note.style, { top: '8px', bottom: 'auto' });
        note.textContent = `The native app heard: ${ORDERS[kind] ?? kind}, ${status}`;
        document.body.append(note);
        setTimeout(() => note.remove(), SHOWN);
      },
    },
  }),
};
