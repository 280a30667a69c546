/*
 * Draws a share sheet as a modal dialog and gives the outcome as a promise. Links and pictures
 * pass through the same sheet and differ only in what stands above the buttons. Nothing leaves the
 * page: true means that Send was tapped.
 */
import type { PictureSheet } from '../../../../packages/common/platform/sharePicture.web';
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
const show = (...content: HTMLElement[]): Promise<boolean> =>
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
    sheet.append(line('strong', 'Share'), ...content, button('Send', true), button('Cancel', false));
    // Escape closes a modal dialog without a click on either button. Unless this settles the
    // promise too, the app would wait forever.
    sheet.addEventListener('cancel', () => {
      sheet.remove();
      resolve(false);
    });
    document.body.append(sheet);
    sheet.showModal();
  });

const share = ({ title, message, url }: SharedLink): Promise<boolean> => {
  // Drops empty texts and repeats: a title and a message that are both "Flat" show one line.
  const texts = [title, message, url].filter((text, index, all) => text && all.indexOf(text) === index);
  return show(...texts.map((text) => line('p', text)));
};

const sharePicture: PictureSheet['sharePicture'] = (title, address) => {
  const picture = document.createElement('img');
  picture.src = address;
  picture.alt = title;
  picture.style.width = '100%';
  return show(picture);
};

export const shareSheet: Sdk = { modules: () => ({ ShareSheet: { share, sharePicture } }) };
