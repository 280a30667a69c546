import type { Sdk } from '../Sdk';

interface SharedLink {
  title: string;
  message: string;
  url: string;
}

const line = (tag: string, text: string): HTMLElement => {
  const element = document.createElement(tag);
  element.textContent = text;
  return element;
};

/** The phone's own share sheet. It answers whether the person went through with it. */
const share = ({ title, message, url }: SharedLink): Promise<boolean> =>
  new Promise((resolve) => {
    const sheet = document.createElement('dialog');
    sheet.className = 'share';
    const button = (name: string, answer: boolean): HTMLElement => {
      const element = line('button', name);
      element.addEventListener('click', () => {
        sheet.remove();
        resolve(answer);
      });
      return element;
    };
    const texts = [title, message, url].filter((text, index, all) => text && all.indexOf(text) === index);
    sheet.append(
      line('strong', 'Share'),
      ...texts.map((text) => line('p', text)),
      button('Send', true),
      button('Cancel', false),
    );
    sheet.addEventListener('cancel', () => {
      sheet.remove();
      resolve(false);
    });
    document.body.append(sheet);
    sheet.showModal();
  });

export const shareSheet: Sdk = { modules: () => ({ ShareSheet: { share } }) };
