/*
 * Plays the phone's photo picker, with drawn pictures and the computer's own files. pickPhotos
 * follows the camera choice: it refuses, opens the gallery's sheet, or draws one picture as if
 * just taken. Photos from either source go through copyOf, which redraws them as JPEG and measures
 * the result. Leaving the sheet gives an empty list, while a refusal is an error.
 */
import type { PhotoPickerModule, PickedPhoto } from '../../../../packages/common/platform/photoPicker';
import { resizeImage } from '../pictures';
import type { Sdk } from '../Sdk';

/** What lies in the gallery, each with the colours of its sky and its ground. */
const GALLERY: Readonly<Record<string, readonly [sky: string, ground: string]>> = {
  'Front door': ['#8ec5ff', '#c98b5a'],
  Balcony: ['#ffd59e', '#5f8f6b'],
  Kitchen: ['#f2e7d5', '#7a6a5a'],
  Garden: ['#bfe3ff', '#4f9d4f'],
  'Living Room': ['#f6d7e4', '#8a6fa8'],
};
/**
 * For the camera's picture, and for a name that the gallery doesn't have.
 */
const TAKEN: readonly [string, string] = ['#c9b6ff', '#5e23dc'];

const LARGEST = 2048;
const QUALITY = 90;

const drawPhoto = ([sky, ground]: readonly [string, string], title: string): Promise<Blob> => {
  const canvas = new OffscreenCanvas(1200, 900);
  const context = canvas.getContext('2d');
  if (context) {
    context.fillStyle = sky;
    context.fillRect(0, 0, 1200, 900);
    context.fillStyle = ground;
    context.fillRect(0, 600, 1200, 300);
    // Stands across the horizon at 600, from 330 down to 660, in the colour of the ground.
    context.fillRect(420, 330, 360, 330);
    context.fillStyle = '#ffffff';
    context.font = '64px sans-serif';
    context.fillText(title, 60, 820);
  }
  return canvas.convertToBlob({ type: 'image/jpeg' });
};

/** A copy that is drawn anew, so that it holds nothing but the picture. */
const copyOf = async (photo: Blob, name: string): Promise<PickedPhoto> => {
  const original = URL.createObjectURL(photo);
  const uri = await resizeImage(original, LARGEST, LARGEST, QUALITY);
  // Only now, as resizeImage needs the address until it is done.
  URL.revokeObjectURL(original);
  // Size, width and height are read from the copy, since resizing may have changed them.
  const copy = await (await fetch(uri)).blob();
  const { width, height } = await createImageBitmap(copy);
  return { uri, name: `${name}.jpg`, type: 'image/jpeg', size: copy.size, width, height };
};

/** The phone's own photos, and those of the computer behind it. */
const openGallery = (most: number): Promise<PickedPhoto[]> =>
  new Promise((resolve, reject) => {
    const sheet = document.createElement('dialog');
    sheet.className = 'share';
    // Keeps the order of the taps, and the photos are handed over in that order.
    const chosen = new Map<string, Blob>();
    const end = (photos: ReadonlyMap<string, Blob>): void => {
      sheet.remove();
      // The old ending goes because copyOf adds its own: 'sea.png' becomes 'sea', then 'sea.jpg'.
      const copies = [...photos].map(([name, photo]) => copyOf(photo, name.replace(/\.\w+$/, '')));
      // One photo that can't be copied rejects the whole choice.
      Promise.all(copies).then(resolve, reject);
    };
    const button = (name: string, act: (element: HTMLElement) => void): HTMLElement => {
      const element = document.createElement('button');
      element.textContent = name;
      element.style.margin = '8px 8px 0 0';
      element.addEventListener('click', () => act(element));
      return element;
    };
    const choose = async (name: string, element: HTMLElement): Promise<void> => {
      // A second tap takes the photo back. Once as many as allowed are chosen, a tap on another
      // does nothing.
      if (chosen.delete(name)) element.textContent = name;
      else if (chosen.size < most) {
        chosen.set(name, await drawPhoto(GALLERY[name] ?? TAKEN, name));
        element.textContent = `✓ ${name}`;
      }
      // When one photo is wanted there is no Add button, so the first tap ends the choice.
      if (most === 1) end(chosen);
    };
    const title = document.createElement('strong');
    title.textContent = 'Photos';
    title.style.display = 'block';
    const files = document.createElement('input');
    files.type = 'file';
    files.accept = 'image/*';
    files.multiple = most > 1;
    files.style.marginTop = '8px';
    // Files from the computer end the choice at once, in place of what was tapped above. They are
    // cut to the allowed number here, as the input itself sets no such limit.
    files.addEventListener('change', () =>
      end(new Map([...(files.files ?? [])].slice(0, most).map((file) => [file.name, file]))),
    );
    sheet.append(
      title,
      ...Object.keys(GALLERY).map((name) => button(name, (element) => void choose(name, element))),
      files,
      ...(most > 1 ? [button('Add', () => end(chosen))] : []),
      button('Cancel', () => end(new Map())),
    );
    sheet.addEventListener('cancel', () => end(new Map()));
    document.body.append(sheet);
    sheet.showModal();
  });

export const photos: Sdk = {
  choices: {
    camera: {
      title: 'Camera and photos',
      options: { '': 'give a picture', none: 'camera: left without a picture', refused: 'are refused' },
    },
  },
  modules: ({ choice }) => {
    const PhotoPicker: PhotoPickerModule = {
      pickPhotos: async (from, most) => {
        // Asked first, so a refusal holds for the gallery too, while 'none' touches only the
        // camera. The code tells the app that it was refused.
        if (choice('camera') === 'refused')
          throw Object.assign(new Error('Not allowed'), { code: 'REFUSED' });
        if (from === 'gallery') return openGallery(most);
        if (choice('camera') === 'none') return [];
        const time = new Date().toLocaleTimeString('en-IN');
        return [await copyOf(await drawPhoto(TAKEN, `Taken at ${time}`), `photo-${Date.now()}`)];
      },
    };
    return { PhotoPicker };
  },
};
