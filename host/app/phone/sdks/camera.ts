/*
 * Plays the camera, the way the phone is held and the permissions, all steered by choices at the
 * page. Pictures are drawn on a canvas, and the viewfinder and the photo share that drawing, so
 * both show the chosen light and blur. A timer compares the choices with their last values and
 * tells listeners of changes. The viewfinder also counts how often it is open, which decides
 * whether a photo can be taken.
 */
import type { Viewfinder } from '../../../../packages/common/platform/CameraArea.web';
import type { CameraModule } from '../../../../packages/common/platform/camera';
import type { HeldPhone } from '../../../../packages/common/platform/heldSideways.web';
import type { PermissionDesk } from '../../../../packages/common/platform/permissions.web';
import type { PhotoMetadataModule } from '../../../../packages/common/platform/photoMetadata';
import type { Sdk } from '../Sdk';

interface Sight {
  width: number;
  height: number;
  /** Of its walls, from 0 to 255. */
  light: number;
  isBlurred?: boolean;
}

/**
 * The other sights change only single fields of this one. It also serves when a choice has no
 * entry in the table.
 */
const ROOM: Sight = { width: 1600, height: 1200, light: 140 };
const SIGHTS: Readonly<Record<string, Sight>> = {
  '': ROOM,
  blurred: { ...ROOM, isBlurred: true },
  dark: { ...ROOM, light: 24 },
  blurredDark: { ...ROOM, light: 24, isBlurred: true },
  glaring: { ...ROOM, light: 235 },
  hd: { ...ROOM, width: 1280, height: 720 },
  small: { ...ROOM, width: 1279, height: 719 },
};

/** Between two looks at what the person at the page has chosen. */
const LOOK = 300;

/** Some room. The fine stripes are what a sharp picture has and a blurred one hasn't. */
const draw = ({ width, height, light, isBlurred }: Sight, note: string): Promise<Blob> => {
  const canvas = new OffscreenCanvas(width, height);
  const context = canvas.getContext('2d');
  if (context) {
    // A shade relative to the walls, held between 0 and 255: in the dark room 24 − 24 gives 0, and
    // in the glaring one 235 + 22 stops at 255. Blue is a little stronger than the rest.
    const grey = (change: number): string => {
      const value = Math.max(0, Math.min(255, light + change));
      return `rgb(${value}, ${value}, ${Math.min(255, value + 6)})`;
    };
    // Places and sizes are shares of the picture, so one room fits all sizes. At 1600 × 1200 the
    // floor, from 0.72 down, starts at 864 and is 336 high.
    const fill = (change: number, x: number, y: number, w: number, h: number): void => {
      context.fillStyle = grey(change);
      context.fillRect(x * width, y * height, w * width, h * height);
    };
    fill(0, 0, 0, 1, 1);
    fill(-18, 0, 0.72, 1, 0.28);
    fill(14, 0.12, 0.16, 0.26, 0.34);
    fill(-24, 0.55, 0.48, 0.34, 0.3);
    if (!isBlurred) {
      const step = width / 100;
      // At a width of 1600 a stripe is 16 wide and starts every 32 pixels: dark at 0, light at 32,
      // dark at 64. The floor shows between them.
      for (let x = 0; x < width; x += 2 * step) {
        context.fillStyle = grey(x % (4 * step) ? 22 : -22);
        context.fillRect(x, 0.72 * height, step, 0.28 * height);
      }
      // Dark writing on light walls and light writing on dark ones: 140 − 110 = 30, and 24 + 110 =
      // 134. A blurred picture carries no note.
      context.fillStyle = grey(light > 128 ? -110 : 110);
      context.font = `${Math.round(height / 22)}px sans-serif`;
      context.fillText(note, 0.05 * width, 0.1 * height);
    }
  }
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 });
};

/** As it stands on the screen of a phone that is held sideways. */
const turn = async (picture: Blob): Promise<Blob> => {
  const image = await createImageBitmap(picture);
  const canvas = new OffscreenCanvas(image.height, image.width);
  const context = canvas.getContext('2d');
  // A quarter turn clockwise about the corner would put the picture to the left of the canvas.
  // Moving the origin right by the new width first brings it into sight, so 1600 × 1200 becomes
  // 1200 × 1600.
  context?.translate(image.height, 0);
  context?.rotate(Math.PI / 2);
  context?.drawImage(image, 0, 0);
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 });
};

/** Tells what `read` answers, at once and whenever it changes. */
const follow = (read: () => string, tell: (value: string) => void): (() => void) => {
  // Told once before the timer starts, so a listener needn't wait for the first change. The timer
  // runs until the returned function is called.
  let last = read();
  tell(last);
  const timer = setInterval(() => {
    if (read() === last) return;
    last = read();
    tell(last);
  }, LOOK);
  return () => clearInterval(timer);
};

/** The camera in the app, how the phone is held, and what the person allows. */
export const camera: Sdk = {
  choices: {
    cameraSees: {
      title: 'The camera in the app sees',
      options: {
        '': 'a room, clearly',
        blurred: 'a room, blurred',
        dark: 'a dark room',
        blurredDark: 'a dark room, blurred',
        glaring: 'a glaring room',
        hd: 'a room, with 1280 × 720 pixels',
        small: 'a room, with 1279 × 719 pixels',
      },
    },
    held: { title: 'The phone is held', options: { '': 'sideways for the camera', upright: 'upright' } },
  },
  modules: ({ choice }) => {
    const sight = (): Sight => SIGHTS[choice('cameraSees')] ?? ROOM;
    // Counted up by look and down when looking ends, so a photo is possible as long as at least
    // one viewfinder is open.
    let open = 0;
    const look: Viewfinder['look'] = (onPicture) => {
      open += 1;
      let url = '';
      const show = async (): Promise<void> => {
        const room = await draw(sight(), '');
        // A phone held upright shows the room as it was drawn, any other a turned one.
        const picture = URL.createObjectURL(choice('held') === 'upright' ? room : await turn(room));
        URL.revokeObjectURL(url);
        url = picture;
        onPicture(url);
      };
      // Both choices are joined into one text, so a change of either draws the picture anew.
      const stop = follow(
        () => choice('cameraSees') + choice('held'),
        () => void show(),
      );
      return () => {
        open -= 1;
        stop();
        URL.revokeObjectURL(url);
      };
    };
    const Camera: CameraModule = {
      // Only "refused" denies access; any other value, or none, grants it.
      requestAccess: async () => (choice('camera') === 'refused' ? 'denied' : 'granted'),
      takePhoto: async () => {
        if (!open) throw new Error('The camera is closed');
        const { width, height } = sight();
        // The photo isn't turned, so its real size matches the width and height that are answered
        // with it.
        const photo = await draw(sight(), `Taken at ${new Date().toLocaleTimeString('en-IN')}`);
        return { path: URL.createObjectURL(photo), width, height };
      },
    };
    const listen: HeldPhone['listen'] = (onTurn) =>
      follow(
        () => choice('held'),
        (held) => onTurn(held !== 'upright'),
      );
    const PhotoMetadata: PhotoMetadataModule = {
      readMetadata: async () => ({ DateTimeOriginal: new Date().toISOString(), Make: 'Tavreno' }),
    };
    const PermissionDesk: PermissionDesk = {
      mayUse: (permission) => {
        // Judged by how the permission's name ends. With the position refused,
        // android.permission.ACCESS_FINE_LOCATION is denied, while a name with neither ending is
        // allowed.
        if (permission.endsWith('.CAMERA')) return choice('camera') !== 'refused';
        return !permission.endsWith('_LOCATION') || choice('position') !== 'refused';
      },
    };
    return { Camera, Viewfinder: { look }, HeldPhone: { listen }, PhotoMetadata, PermissionDesk };
  },
};
